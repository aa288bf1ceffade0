using Game.Shell;
using QvApiModels.Member;

namespace Game.Stories;

/// <content>The story before the first day in town.</content>
public sealed partial class StoryManager
{
    /// <summary>Whether the player has been through the story, which gives a name. Everybody else begins with it.</summary>
    public static bool HasFinishedIntroStoryScene => GameService.Instance.DataManager.User.User?.State != User.STATE_REG;
}
