namespace LocalServer.Storage;

/// <summary>Keeps the players' file, its log and its copies from other users of the computer: they hold accounts, letters and talks.</summary>
internal static class Privacy
{
    private const UnixFileMode Owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Makes the empty file that SQLite then fills, because one of its own could be read by all. The log gets the same rights.</summary>
    public static void Begin(string file)
    {
        if (OperatingSystem.IsWindows() || File.Exists(file)) return;
        new FileStream(file, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = Owner }).Dispose();
    }

    /// <summary>Takes the file and all beside it that belongs to it from others, where an earlier game has left it to them.</summary>
    public static void Restore(string file, Action<string> logError)
    {
        if (OperatingSystem.IsWindows()) return;
        try
        {
            foreach (string one in Directory.GetFiles(Path.GetDirectoryName(Path.GetFullPath(file))!, $"{Path.GetFileName(file)}*"))
            {
                UnixFileMode rights = File.GetUnixFileMode(one);
                if ((rights & Owner) != rights) File.SetUnixFileMode(one, rights & Owner);
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Some disks know no rights, and one can play from them all the same.
            logError($"Other users of this computer may read {file}: {fault.Message}");
        }
    }
}
