namespace QvEngine.Storage;

/// <summary>
/// One of the player's files, held in memory. It is read when it is first asked for, and anew when another program may have written it. Beside it
/// lies a copy, which takes the place of one that is damaged or gone.
/// </summary>
/// <param name="name">Below the data directory.</param>
/// <param name="parse">Makes the value of the file's text; an exception or null means that it is damaged.</param>
/// <param name="format">Makes the file's text of the value.</param>
public sealed class KeptFile<T>(string name, Func<string, T?> parse, Func<T, string> format) where T : class, new()
{
    private readonly string _copy = name + ".copy";
    private int _turn = -1;

    /// <summary>A new one when there is no file.</summary>
    public T Value
    {
        get
        {
            if (_turn != PlayerFiles.Turn) (_turn, field) = (PlayerFiles.Turn, Read());
            return field!;
        }
    }

    /// <summary>Whether the file and its copy are on the disk.</summary>
    public bool IsThere => PlayerFiles.Has(name) && PlayerFiles.Has(_copy);

    /// <summary>False, with a line in the log, when it could not be written.</summary>
    public bool Save()
    {
        if (!PlayerFiles.Write(name, format(Value))) return false;
        PlayerFiles.Copy(name, _copy);
        return true;
    }

    /// <summary>Leaves neither the file nor its copy.</summary>
    public void Delete()
    {
        PlayerFiles.Delete(name);
        PlayerFiles.Delete(_copy);
    }

    private T Read()
    {
        bool isNew = !PlayerFiles.Has(name) && !PlayerFiles.Has(_copy);
        if (PlayerFiles.Read(name, parse) is { } sound) return sound;
        if (isNew) return new T();
        var last = PlayerFiles.Read(_copy, parse);
        if (last != null) PlayerFiles.Copy(_copy, name);
        PlayerFiles.Rescue = last == null ? FileRescue.BegunAnew : FileRescue.Restored;
        return last ?? new T();
    }
}
