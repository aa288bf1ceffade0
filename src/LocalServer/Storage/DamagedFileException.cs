namespace LocalServer.Storage;

/// <summary>The players' file can be opened, but what is in it cannot be trusted.</summary>
internal sealed class DamagedFileException(string message, Exception? cause = null) : IOException(message, cause);
