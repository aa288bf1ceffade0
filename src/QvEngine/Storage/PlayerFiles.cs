using System.Text;

namespace QvEngine.Storage;

/// <summary>
/// The player's own files. Each is written beside the old one and then put in its place, so that a crash or a full disk leaves the old
/// one whole. Only the player's own user can read them, since some hold secrets. Names are paths below <see cref="Folder"/>.
/// One program at a time writes them: see <see cref="Take"/>.
/// </summary>
public static class PlayerFiles
{
    private const string DamagedEnding = ".damaged";
    private const string HoldName = "in-use";
    private const int InUseOnLinux = 11, InUseOnMac = 35, InUseOnWindows = unchecked((int)0x80070020);

    private static string? _folder;
    private static string? _temporary;

    /// <summary>Open, and so closed to others, as long as the folder is this program's.</summary>
    private static FileStream? _hold;

    private static bool _isForeign;

    static PlayerFiles() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => RemoveTemporary();

    /// <summary>The data directory. Until <see cref="Use"/> names one it is an empty folder that goes with the program: a test never touches a player's files.</summary>
    public static string Folder => _folder ??= _temporary = Directory.CreateTempSubdirectory("player-").FullName;

    /// <summary>What has to be told to the player. Whoever does sets it back.</summary>
    public static FileRescue Rescue { get; set; }

    /// <summary>Grows when what was read before may no longer be what the files say.</summary>
    internal static int Turn { get; private set; }

    /// <summary>Where this system keeps the data of a program of that name.</summary>
    public static string UsualFolder(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    /// <summary>Takes files and preferences from this folder from now on; null is a new, empty one. Preferences that were not saved are forgotten.</summary>
    public static void Use(string? folder)
    {
        RemoveTemporary();
        _hold?.Dispose();
        (_hold, _isForeign, Rescue) = (null, false, FileRescue.None);
        _folder = folder is null ? null : Path.GetFullPath(folder);
        Turn++;
    }

    /// <summary>
    /// Makes this program the one that writes here. False while another one does, mostly the same game in a second window: then nothing is
    /// written, and what was read is read anew at the next try.
    /// </summary>
    public static bool Take()
    {
        if (_hold != null) return true;
        (Turn, Rescue) = (Turn + 1, FileRescue.None);
        (_hold, _isForeign) = Hold(HoldName, FileOptions.None);
        return !_isForeign;
    }

    /// <summary>Tells the player's other programs that this one is there: see <see cref="IsHeld"/>. Ends with the program at the latest.</summary>
    public static IDisposable? Hold(string name) => Hold(name, FileOptions.DeleteOnClose).File;

    /// <summary>Whether another program of the player holds the file at this moment.</summary>
    public static bool IsHeld(string name)
    {
        if (!Has(name)) return false;
        (FileStream? file, bool isInUse) = Hold(name, FileOptions.None);
        file?.Dispose();
        return isInUse;
    }

    /// <exception cref="ArgumentException">The name leads out of the data directory.</exception>
    public static string PathOf(string name)
    {
        string folder = Path.TrimEndingDirectorySeparator(Folder) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(name.Replace('\\', '/'), folder);
        return path.StartsWith(folder, StringComparison.Ordinal) ? path : throw new ArgumentException($"'{name}' is outside the player's folder.", nameof(name));
    }

    /// <summary>
    /// What <paramref name="parse"/> makes of the file's text, or null without a file. A text that it refuses by an exception is set aside
    /// under another name, and counts as missing.
    /// </summary>
    public static T? Read<T>(string name, Func<string, T?> parse) where T : class
    {
        string path = PathOf(name);
        if (!File.Exists(path)) return null;
        try
        {
            return parse(File.ReadAllText(path));
        }
        catch (Exception fault)
        {
            Log.Warning($"{path} is damaged and is set aside: {fault.Message}");
            Change(path, () => File.Move(path, path + DamagedEnding, overwrite: true));
            return null;
        }
    }

    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public static bool Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public static bool Write(string name, byte[] data)
    {
        string path = PathOf(name), beside = path + ".new";
        return Change(path, () =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = new FileStream(beside, ForOwner(FileMode.Create)))
            {
                file.Write(data);
                file.Flush(flushToDisk: true);
            }

            File.Move(beside, path, overwrite: true);
        });
    }

    /// <summary>Opens a log to write on at its end.</summary>
    /// <exception cref="IOException">It cannot be written.</exception>
    public static StreamWriter Append(string name)
    {
        string path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return new StreamWriter(path, new UTF8Encoding(false), ForOwner(FileMode.Append));
    }

    private static (FileStream? File, bool IsInUse) Hold(string name, FileOptions ending)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            var options = ForOwner(FileMode.OpenOrCreate);
            (options.Share, options.Options) = (FileShare.None, ending);
            return (new FileStream(PathOf(name), options), false);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Where nobody can write, nobody else does either, and whoever tries will say so.
            return (null, fault.HResult is InUseOnLinux or InUseOnMac or InUseOnWindows);
        }
    }

    internal static bool Has(string name) => File.Exists(PathOf(name));

    internal static void Copy(string from, string to) => Change(PathOf(to), () => File.Copy(PathOf(from), PathOf(to), overwrite: true));

    internal static void Delete(string name)
    {
        if (Has(name)) Change(PathOf(name), () => File.Delete(PathOf(name)));
    }

    private static FileStreamOptions ForOwner(FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    private static bool Change(string path, Action change)
    {
        if (!_isForeign) return Try(path, change);
        Log.Info($"{path} is left to the program that has the folder.");
        return false;
    }

    private static bool Try(string path, Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} cannot be written: {fault.Message}");
            return false;
        }
    }

    private static void RemoveTemporary()
    {
        if (_temporary is { } folder && Directory.Exists(folder)) Try(folder, () => Directory.Delete(folder, recursive: true));
        _temporary = null;
    }
}
