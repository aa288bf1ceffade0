using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Shell;

namespace Battle.Tests.Soak;

/// <summary>The modes in which battles are soaked. A new one is a line here.</summary>
internal static class SoakModes
{
    public static IReadOnlyList<(string Name, Func<SoakBattle, IngameStageManager> Begin)> All { get; } =
    [
        ("Campaign", Campaign),
    ];

    private static Game.MetaTable.MetaTableManager Tables => GameService.Instance.MetaTableManager;

    private static CampaignStageManager Campaign(SoakBattle soak)
    {
        var stage = soak.Pick(Tables.CampaignRepository.GetValues());
        var battle = soak.Create<CampaignStageManager>($"{stage.Chapter}-{stage.Stage}");
        battle.InitializeNormalStage(stage.Id, 1, soak.PickHeroes(stage.WLvMax));
        battle.StartBattleProcess();
        return battle;
    }
}
