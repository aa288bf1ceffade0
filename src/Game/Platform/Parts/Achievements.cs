using Game.Platform.StandIn;
using QvApiModels.Event;

namespace Game.Platform.Parts;

/// <summary>Achievements in the game services of the platform.</summary>
internal sealed class Achievements : PlatformPart
{
    private readonly AchievementBook _book = new();
    private readonly GooglePlayGameService _googlePlayGameService;

    public Achievements(PlatformService platform)
        : base(platform) => (_googlePlayGameService, GameCenterService) = (new GooglePlayGameService(_book), new GameCenterService(_book));

    public GameCenterService GameCenterService { get; }

    /// <summary>Reads what there is, so that the title can tell of a damaged file.</summary>
    public void Initialize() => _book.Read();

    public ISnsProvider GetSnsService() => _googlePlayGameService;

    /// <summary>Unlocks what the player has earned, and opens the platform's page of achievements.</summary>
    public void ShowAchievement(EventInfoResponse? res) => _googlePlayGameService.Login((success, _) =>
    {
        if (!success) return;
        UpdateAchievement(_googlePlayGameService, res);
        _googlePlayGameService.ShowAchievementsUI();
    });

    private void UpdateAchievement(ISnsProvider provider, EventInfoResponse? res)
    {
        foreach (var mission in res?.EventInfo?.SelectMany(static info => info.UserEventMission ?? []) ?? [])
            if ((mission.Rewarded || mission.QuestScore >= mission.QuestGoal) && Host.AchievementOf(mission.MetaId) is { Length: > 0 } achievement)
                provider.DoAchievementUnlock(achievement, null);
    }
}
