using System.Text.Json;
using System.Text.Json.Serialization;
using QvCore.Puzzle.Maps;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Services.Assets;

/// <summary>
/// Loads every asset by its path. An object template (a <see cref="GameObject"/>, or a component on its root) is a layout and must be
/// copied before use. What is missing or broken is null and one line in the log.
/// </summary>
public static partial class ResourceManager
{
    private static readonly JsonSerializerOptions DataRules = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    private static readonly Dictionary<Type, Func<string, object?>> Readers = new()
    {
        [typeof(Layout)] = ReadLayout,
        [typeof(GameObject)] = static path => ReadLayout(path)?.Template,
        [typeof(Sprite)] = ReadSprite,
        [typeof(Texture)] = static path => ReadSprite(path) is { } sprite && IsWholePicture(sprite) ? sprite.Texture : null,
        [typeof(Atlas)] = static path => Sprites.Atlas(NameOf(path)),
        [typeof(SkeletonData)] = SkeletonData.Load,
        [typeof(Clip)] = Clip.Load,
        [typeof(AudioClip)] = AudioClip.Find,
        [typeof(PuzzleMapData)] = static path => ReadMap(PuzzleMapData.PathOf(NameOf(path))),
        [typeof(ImageGuideData)] = ReadData<ImageGuideData>,
        [typeof(GameRuleData)] = ReadData<GameRuleData>,
    };

    /// <summary>Loads an asset that belongs to a bundle. The package has them all; a bundle that was downloaded has what is newer.</summary>
    public static T? LoadResource<T>(string path, Bundle bundle) where T : class =>
        LoadFromBundle<T>(path, bundle) is { } newer ? newer() : Read<T>(path, "에러 ResourceManager. : Load , fileName = ");

    public static async Task LoadResourceAsync<T>(string path, Bundle bundle, Action<T?>? done) where T : class
    {
        if (LoadFromBundle<T>(path, bundle) is not { } newer) await LoadAsync(path, done);
        else if (await Task.Run(newer) is var asset) done?.Invoke(asset);
    }

    /// <summary>Loads from the package.</summary>
    public static T? Load<T>(string path) where T : class => Read<T>(path, "에러 ResourceManager. : Load , fileName = ");

    /// <summary>Loads a record that is kept as text, such as the script of a lesson.</summary>
    public static T? LoadData<T>(string path) where T : class
    {
        Readers.TryAdd(typeof(T), ReadData<T>);
        return Load<T>(path);
    }

    /// <summary>Loads from the package; files and pixels are read on other threads, so that no frame waits for them.</summary>
    public static async Task LoadAsync<T>(string path, Action<T?>? done) where T : class
    {
        if (typeof(T) == typeof(SkeletonData)) await SkeletonData.LoadAsync(path);
        else await LayoutLibrary.ReadAheadAsync(path);
        var asset = Read<T>(path, "에러 FuncName : LoadAsync , fileName = ");
        await (asset switch
        {
            Sprite sprite => sprite.Texture.LoadAsync(),
            Texture texture => texture.LoadAsync(),
            Atlas atlas => atlas.LoadAsync(),
            Layout layout => layout.LoadPicturesAsync(),
            GameObject or Component => LayoutLibrary.Load(path).LoadPicturesAsync(),
            _ => Task.CompletedTask,
        });
        done?.Invoke(asset);
    }

    /// <summary>Frees the memory of a picture. If it is drawn again it comes back.</summary>
    public static void UnLoadResource(object? asset)
    {
        if (asset is Atlas atlas) atlas.Release();
        else if (asset is Texture texture) texture.Release();
        else if (asset is Sprite sprite && IsWholePicture(sprite)) sprite.Texture.Release();
    }

    /// <summary>Gives back what a scene that was left has used.</summary>
    public static async Task UnLoadSceneResource(string sceneName)
    {
        // Its objects are taken apart at the end of the frame.
        await Task.Yield();
        Bundles?.UnloadAssetBundle();
        TextureMemory.ReleaseUnused();
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }

    private static T? Read<T>(string path, string complaint) where T : class
    {
        T? asset = null;
        try
        {
            if (Readers.TryGetValue(typeof(T), out var read)) asset = read(path) as T;
            else if (typeof(T).IsSubclassOf(typeof(Component)) && ReadLayout(path) is { } layout) asset = layout.Template.Get<T>();
        }
        catch (Exception fault) when (fault is LayoutException or PuzzleMapException or JsonException or IOException)
        {
            path += $": {fault.Message}";
        }

        if (asset is null) Log.Error(complaint + path);
        return asset;
    }

    private static Layout? ReadLayout(string path) => LayoutLibrary.Has(path.Replace('\\', '/')) ? LayoutLibrary.Load(path) : null;

    private static PuzzleMapData? ReadMap(string path) =>
        Resources.FindFile(path) is { } file ? PuzzleMapReader.Read(path, File.ReadAllText(file)) : null;

    private static T? ReadData<T>(string path) where T : class =>
        Resources.FindFile(path + ".json") is { } file ? ParseData<T>(File.ReadAllBytes(file)) : null;

    private static T? ParseData<T>(ReadOnlySpan<byte> json) where T : class => JsonSerializer.Deserialize<T>(json, DataRules);

    private static Sprite? ReadSprite(string path) => Sprites.FindIfAny(path) ?? Sprites.FindIfAny(NameOf(path));

    /// <summary>Not one of the many sprites of an atlas.</summary>
    private static bool IsWholePicture(Sprite sprite) => sprite.Name == sprite.Texture.Name;

    /// <summary>Pictures and maps are known by their names alone, whatever folder a caller expects them in.</summary>
    private static string NameOf(string path) => path[(path.LastIndexOfAny(['/', '\\']) + 1)..];
}
