using Game.Ui;

namespace Game.Shell;

/// <summary>The layout's name of each scene.</summary>
public static class ExtentionSceneId
{
    /// <summary>Such as "LobbyScene" or "DummyIngameScene".</summary>
    public static string GetString(this SceneId id) => id == SceneId.FirstUserStory ? "FirstUserStoryScene" : UIUtils.ToPascalCase(id.ToString()) + "Scene";
}
