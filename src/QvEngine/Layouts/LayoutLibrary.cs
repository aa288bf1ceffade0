using System.Reflection;
using QvEngine.Animation.Skeletons;

namespace QvEngine.Layouts;

/// <summary>Finds layouts by path and keeps them ready for copying.</summary>
public static class LayoutLibrary
{
    private const string ThemePath = "Theme";

    private static Dictionary<string, Layout> _ready = NewLibrary();
    private static LayoutFolder _folder = new("");
    private static LayoutTheme? _theme;
    private static Func<string, string> _textOfKey = static key => key;

    /// <summary>The text that a key stands for in the player's language. Setting it forgets all layouts, whose texts are in the old language.</summary>
    public static Func<string, string> TextOfKey
    {
        get => _textOfKey;
        set
        {
            _textOfKey = value;
            Forget();
        }
    }

    /// <summary>Reads layouts from these folders from now on. What stands in several comes from the first.</summary>
    public static void Open(params string[] folders)
    {
        _folder = new LayoutFolder(folders);
        _theme = null;
        Forget();
    }

    /// <summary>Lets layouts name the component classes of an assembly.</summary>
    public static void Register(Assembly assembly) => LayoutTypes.Register(assembly);

    /// <summary>Drops the prepared templates, for example because sprites that they show were unloaded. Objects in scenes are not touched.</summary>
    public static void Forget()
    {
        // What is being built meanwhile goes into the old one.
        _ready = NewLibrary();
        ObjectPool.Clear();
    }

    /// <summary>All layouts of the folder.</summary>
    public static IEnumerable<string> Paths => _folder.Paths.Where(static path => path != ThemePath);

    public static bool Has(string path) => _folder.Has(path);

    /// <summary>The layouts that need not be read again.</summary>
    internal static IEnumerable<string> Known => _ready.Keys;

    /// <summary>The layout at a path like "BuiltIn/UI/Popup/common/popup_common_message_confirm". A faulty file throws with all its faults.</summary>
    public static Layout Load(string path)
    {
        path = path.Replace('\\', '/');
        if (_ready.TryGetValue(path, out var known)) return known;
        return _ready[path] = Make(path, () => _folder.Read(path) ?? throw new LayoutException(path, 0, "there is no such layout."));
    }

    /// <summary>
    /// Gets a layout ready for <see cref="Load"/> while the frames go on: its files and figures are read on other threads, and its objects are
    /// made a few in each frame. Says nothing of faults: whoever loads it is told.
    /// </summary>
    public static Task ReadAheadAsync(string path) => ReadAheadAsync(path, FrameShare.Whole);

    /// <summary>
    /// The same for what may be opened some time, in what the frames leave free, and gets ready for its first copy. Its pictures are not read:
    /// nobody may ever want them.
    /// </summary>
    public static async Task ReadInRestAsync(string path)
    {
        await ReadAheadAsync(path, FrameShare.Rest);
        if (_ready.TryGetValue(path, out var layout)) await layout.PrepareCopyAsync();
    }

    /// <summary>A layout that is given as text, for tests and tools.</summary>
    public static Layout Read(string xml) => Make("text", () => LayoutFolder.Parse(xml));

    private static async Task ReadAheadAsync(string path, double milliseconds)
    {
        path = path.Replace('\\', '/');
        if (_ready.ContainsKey(path) || !_folder.Has(path)) return;
        var (ready, folder, theme) = (_ready, _folder, _theme ??= ReadTheme([]));
        var figures = new HashSet<string>();
        var whole = await Task.Run(() => Prepare(folder, theme, path, figures));
        await Task.WhenAll(figures.Where(static figure => Resources.FindFile($"skeleton/{figure}.txt") is not null).Select(SkeletonData.LoadAsync));
        if (whole is null || ready != _ready || ready.ContainsKey(path)) return;
        var faults = new List<LayoutException>();
        var template = await new LayoutBuilder(theme, TextOfKey, faults, new FrameShare(milliseconds)).Build(whole, NewHolder(), folder.Read(path)!.Type != "Piece");
        if (faults.Count == 0) ready.TryAdd(path, new Layout(path, template));
    }

    /// <summary>Reads every file of the folder and lists all faults. Names of sprites are checked when there are resources.</summary>
    public static IReadOnlyList<LayoutException> CheckAll()
    {
        var faults = new List<LayoutException>();
        LayoutValues.RefusesMissingPictures = Resources.Folders.Count > 0;
        _theme = ReadTheme(faults);
        foreach (string path in Paths) Build(() => _folder.Read(path)!, faults);
        LayoutValues.RefusesMissingPictures = false;
        return InOrder(faults);
    }

    // A fault in a shared piece or style shows in every file that uses it.
    private static List<LayoutException> InOrder(List<LayoutException> faults) =>
        [.. faults.DistinctBy(static fault => fault.Message).OrderBy(static fault => fault.File, StringComparer.Ordinal).ThenBy(static fault => fault.Line)];

    private static Layout Make(string path, Func<LayoutElement> read)
    {
        var faults = new List<LayoutException>();
        var template = Build(read, faults);
        return faults.Count == 0 ? new Layout(path, template!) : throw new LayoutException(InOrder(faults));
    }

    /// <summary>What of a layout other threads can do. Null when it has faults.</summary>
    private static LayoutElement? Prepare(LayoutFolder folder, LayoutTheme theme, string path, HashSet<string> figures)
    {
        try
        {
            var faults = new List<LayoutException>();
            var whole = new LayoutExpander(theme, folder.Read, faults).Expand(folder.Read(path)!.Copy());
            Look(whole);
            return faults.Count == 0 ? whole : null;
        }
        catch (LayoutException)
        {
            return null;
        }

        void Look(LayoutElement element)
        {
            if (element.Type == "Skeleton" && element.Text("data") is { Length: > 0 } figure) figures.Add(figure);
            if (LayoutTypes.Find(element.Type, out _) is { } type) LayoutMembers.Of(type);
            element.Children.ForEach(Look);
        }
    }

    private static GameObject? Build(Func<LayoutElement> read, List<LayoutException> faults)
    {
        try
        {
            var root = read();
            _theme ??= ReadTheme(faults);
            var whole = new LayoutExpander(_theme, _folder.Read, faults).Expand(root.Copy());
            return new LayoutBuilder(_theme, TextOfKey, faults).Build(whole, NewHolder(), root.Type != "Piece").AsTask().GetAwaiter().GetResult();
        }
        catch (LayoutException fault)
        {
            faults.Add(fault);
            return null;
        }
    }

    private static LayoutTheme ReadTheme(List<LayoutException> faults)
    {
        try
        {
            return new LayoutTheme(_folder.Read(ThemePath)?.Copy(), faults);
        }
        catch (LayoutException fault)
        {
            faults.Add(fault);
            return new LayoutTheme(null, faults);
        }
    }

    private static Dictionary<string, Layout> NewLibrary() => new(StringComparer.OrdinalIgnoreCase);

    // Templates stand in a scene that is not loaded, below a hidden object: nobody finds them and none of their hooks runs.
    private static GameObject NewHolder() => new("Templates", null, false, new Scene("Templates"));
}
