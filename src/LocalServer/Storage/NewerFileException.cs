namespace LocalServer.Storage;

/// <summary>The players' file has steps behind it that this game does not know.</summary>
internal sealed class NewerFileException(string message) : IOException(message);
