using QvApiModels.Member;

namespace Game.Stories;

/// <content>The story before the first day in town.</content>
public sealed partial class StoryManager
{
    /// <summary>Whether the player has a name and has won the first stage. Everybody else begins with the first story.</summary>
    public static bool HasFinishedIntroStoryScene =>
        Game.DataManager.User.User?.State != User.STATE_REG && Game.DataManager.Campaign.ClearedStage is { StageId: not 0 };
}
