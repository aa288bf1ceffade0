using Game.Data;
using Game.Shell;
using QvEngine;

namespace Game.Stories;

/// <summary>Stories.</summary>
public sealed partial class StoryManager : Component
{
    public void OnInitialize(IScene scene) { }

    public void OnSceneChange(IScene scene) { }

    /// <summary>Plays what follows the fall of a parade's boss. Returns whether there is a story; without one the callback runs at once.</summary>
    public bool PlayAdventBossClearStory(int adventLobbyId, Action? onFinishedStory) => PlayNone(onFinishedStory);

    /// <summary>Plays what goes before a battle of a parade. Returns whether there is a story; without one the callback runs at once.</summary>
    public bool CheckAndPlayAdventFieldStageStartStory(
        int lobbyId, AdventDataManager.AttackType type, int currentStageId, Action? onFinishedStory) => PlayNone(onFinishedStory);

    private static bool PlayNone(Action? onFinishedStory)
    {
        onFinishedStory?.Invoke();
        return false;
    }
}
