namespace Game.Services.Assets;

/// <summary>Sprites, layouts and folders are named after enumerations.</summary>
internal static class EnumExtensions
{
    /// <summary>"red" for <see cref="QvMetaTable.Defines.ColorType.Red"/>.</summary>
    public static string LowerName<T>(this T value) where T : struct, Enum => value.ToString().ToLowerInvariant();
}
