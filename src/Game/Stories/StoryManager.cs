using Game.Battle.Repeat;
using Game.Shell;
using QvEngine;
using QvEngine.Storage;
using QvMetaTable.Custom;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace Game.Stories;

/// <summary>
/// Knows when a story is due, and which ones the player has seen. Whoever asks for a story hands over what comes next: it runs after the story,
/// or at once when there is none.
/// </summary>
public sealed partial class StoryManager : Component
{
    private ISceneView? _sceneView;

    private static GameService Game => GameService.Instance;

    private static long UserId => Game.DataManager.User.UserId;

    private static string ManaStoneMatchKey => $"Story_ManaStoneMatch_{UserId}";

    /// <summary>The scene's own. It is made when its first story begins.</summary>
    private StoryView? StoryView => _sceneView?.GetStoryView();

    public void OnInitialize(IScene scene) => OnSceneChange(scene);

    public void OnSceneChange(IScene scene) => _sceneView = scene.GetSceneView();

    public void SaveStoryDone(StartType type, int value) => Save(KeyOf(type, value));

    public bool HasDone(StartType type, int value) => IsSaved(KeyOf(type, value));

    /// <summary>The player has made the very first match.</summary>
    public void SaveManaStoneMatch() => Save(ManaStoneMatchKey);

    public bool HasDoneManaStoneMatch() => IsSaved(ManaStoneMatchKey);

    /// <summary>Plays a story whoever may have seen it: the caller keeps count.</summary>
    public void PlayStoryByGroupId(int groupId, Action? onFinishedStory, bool hideStoryOnFinished) => Play(
        Game.MetaTableManager.StorySystemCustomRepository.Get(groupId),
        onFinishedStory,
        view =>
        {
            if (hideStoryOnFinished) view.Hide(groupId);
            onFinishedStory?.Invoke();
        });

    /// <summary>Takes a story off the screen that waits there for a battle.</summary>
    public void HideStory()
    {
        if (StoryView is { } view) view.Hide();
    }

    private static string KeyOf(StartType type, int value) => $"Story_{UserId}_{type}_{value}";

    private static void Save(string key)
    {
        Preferences.SetInt(key, 1);
        Preferences.Save();
    }

    private static bool IsSaved(string key) => Preferences.GetInt(key, 0) == 1;

    private static StorySystemGroupPlayData? Find(StartType type, int value) =>
        Game.MetaTableManager.StorySystemCustomRepository.GetGroupPlayDatasPerStartType(type)?.FirstOrDefault(story => story.StartValue == value);

    private static bool PlayNone(Action? onFinishedStory)
    {
        onFinishedStory?.Invoke();
        return false;
    }

    /// <param name="story">Null when there is none.</param>
    /// <param name="onFinishedStory">Runs at once without a story.</param>
    /// <param name="finish">Runs after it.</param>
    private bool Play(StorySystemGroupPlayData? story, Action? onFinishedStory, Action<StoryView> finish)
    {
        if (story is null || StoryView is not { } view) return PlayNone(onFinishedStory);

        // Whatever else is told wants to be read.
        Game.RepeatBattleService.Stop(RepeatStop.PlayerNeeded);
        view.ShowStory(story, () => finish(view));
        return true;
    }
}
