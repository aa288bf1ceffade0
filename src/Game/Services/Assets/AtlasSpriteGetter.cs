using QvEngine.Drawing;

namespace Game.Services.Assets;

/// <summary>
/// The sprites of one kind. The package packs sprites by the screens that show them together, not by kind, and their names are unique:
/// so a kind finds its sprites on any texture, and only a kind with a texture of its own has a path.
/// </summary>
public sealed class AtlasSpriteGetter
{
    private readonly Dictionary<string, Sprite?> _sprites = [];
    private Atlas? _spriteAtlas;
    private bool _isLoaded;

    public void Load(string? path)
    {
        _isLoaded = true;
        if (path is not null) _spriteAtlas = ResourceManager.LoadResource<Atlas>(path, ResourceManager.Bundle.atlases);
    }

    /// <summary>Null, without a line in the log, when there is no such sprite.</summary>
    public Sprite? Get(string? name)
    {
        if (!_isLoaded || string.IsNullOrEmpty(name)) return null;
        if (!_sprites.TryGetValue(name, out var sprite)) _sprites[name] = sprite = Sprites.FindIfAny(name);
        return sprite;
    }

    public void Unload()
    {
        ResourceManager.UnLoadResource(_spriteAtlas);
        _spriteAtlas = null;
        _isLoaded = false;
        _sprites.Clear();
    }
}
