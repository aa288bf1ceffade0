/*
 * Loads textures by their path, picks the bundle from its leading parts, and remembers each
 * result, null included, until OnSceneChanged unloads and forgets them.
 */
using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>Large single pictures by their path. They are kept until the scene changes, and so is the knowledge that one is missing.</summary>
public sealed class TextureService : SingletonComponent<TextureService>
{
    private readonly Dictionary<string, Texture?> _textures = [];

    public Texture? Get(string? path)
    {
        if (string.IsNullOrEmpty(path)) return null;
        if (_textures.TryGetValue(path, out var known)) return known;
        return _textures[path] = ResourceManager.LoadResource<Texture>(path, BundleOf(path));
    }

    public void OnSceneChanged()
    {
        foreach (var texture in _textures.Values) ResourceManager.UnLoadResource(texture);
        _textures.Clear();
    }

    /// <summary>
    /// The words may stand anywhere in a part, in exactly this case. Background/StoryReplay/a gives
    /// background_storyreplay, Background/a gives background_stage, FX/a gives fx, and UI/a gives
    /// none.
    /// </summary>
    private static ResourceManager.Bundle BundleOf(string path)
    {
        string[] folders = path.Split('/');
        if (!folders[0].Contains("Background", StringComparison.Ordinal))
            return folders[0].Contains("FX", StringComparison.Ordinal) ? ResourceManager.Bundle.fx : ResourceManager.Bundle.none;
        // A path without a slash has one part only, so the length is checked before the second is
        // read.
        bool isReplay = folders.Length > 1 && folders[1].Contains("StoryReplay", StringComparison.Ordinal);
        return isReplay ? ResourceManager.Bundle.background_storyreplay : ResourceManager.Bundle.background_stage;
    }
}
