using Game.Shell;

namespace Game.Features.Advent;

/// <content>The stories of a parade. Each is told once.</content>
public sealed partial class AdventContent
{
    /// <summary>When a story of the parade is told.</summary>
    public enum StoryType
    {
        Prologue,
        QuestStart,
        QuestEnd,
        FieldEnter,
    }

    /// <summary>Tells a story unless the player has seen it. One that is broken off counts as seen.</summary>
    /// <param name="storyGroupId">0 for none.</param>
    /// <param name="index">The day of scouting.</param>
    /// <param name="done">Runs after the story, or at once without one.</param>
    /// <returns>Whether it is told now.</returns>
    public static bool StartStory(StoryType type, int storyGroupId, int index, Action? done)
    {
        var seen = Advent.GetSaveData();
        bool isSeen = type switch
        {
            StoryType.Prologue => seen.IsPrologueStory,
            StoryType.QuestStart => seen.QuestStartStory.Contains(index),
            StoryType.QuestEnd => seen.QuestEndStory.Contains(index),
            _ => seen.IsFieldEnterStory,
        };
        if (isSeen || storyGroupId < 1)
        {
            done?.Invoke();
            return false;
        }

        if (type == StoryType.Prologue) seen.IsPrologueStory = true;
        else if (type == StoryType.QuestStart) seen.QuestStartStory.Add(index);
        else if (type == StoryType.QuestEnd) seen.QuestEndStory.Add(index);
        else seen.IsFieldEnterStory = true;
        Advent.Save();
        GameService.Instance.StoryManager.PlayStoryByGroupId(storyGroupId, done, true);
        return true;
    }
}
