namespace QvMetaTable.Defines;

/// <summary>The scene changes that can have a loading screen of their own.</summary>
public enum SceneToSceneType
{
    None = 0,
    IntroToLobby = 1,
    LobbyToIntro = 2,
    IntroToIntro = 3,
    LobbyToIngame = 4,
    IngameToLobby = 5,
    IntroToFirstUserStory = 6,
    FirstUserStoryToLobby = 7,
    FirstUserStoryToIngame = 8,
    IngameToFirstUserStory = 9,
    IngameToIntro = 10,
}
