using Game.Battle.Flow;
using Game.Battle.Modes;
using Game.Shell;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>A stage of the road, from one of its waves on.</summary>
public sealed class CampaignTestScene : BattleTestScene
{
    public required int StageID { get; init; }

    public int Wave { get; init; } = 1;

    public override GameMode Mode => GameMode.Campaign;

    public override void Prepare(GameService game)
    {
        base.Prepare(game);
        game.DataManager.Campaign.CampaignData = game.MetaTableManager.CampaignRepository.GetOrThrow(StageID);
    }

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var battle = scene.Create<CampaignStageManager>();
        battle.InitializeNormalStage(StageID, Wave, heroes);
        return battle;
    }
}
