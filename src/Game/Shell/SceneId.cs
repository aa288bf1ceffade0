namespace Game.Shell;

/// <summary>The scenes. Their names are those of their layouts, and of the rows that say what is shown between two of them.</summary>
public enum SceneId
{
    Prologue,
    Intro,
    Lobby,
    Ingame,
    Loading,
    DUMMY_INGAME,
    FirstUserStory,
}
