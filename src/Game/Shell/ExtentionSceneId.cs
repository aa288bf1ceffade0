using System.Globalization;

namespace Game.Shell;

/// <summary>The layout's name of each scene.</summary>
public static class ExtentionSceneId
{
    /// <summary>Such as "LobbyScene" or "DummyIngameScene".</summary>
    public static string GetString(this SceneId id) => id == SceneId.FirstUserStory ? "FirstUserStoryScene" : PascalCase(id.ToString()) + "Scene";

    private static string PascalCase(string name) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(name.ToLowerInvariant().Replace('_', ' ')).Replace(" ", "", StringComparison.Ordinal);
}
