namespace LocalServer.Storage;

/// <summary>The players' file has steps behind it, or something in it, that this game does not know.</summary>
internal sealed class NewerFileException(string message, Exception? cause = null) : IOException(message, cause);
