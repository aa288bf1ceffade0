using Game.Battle.Flow;
using Game.Battle.Modes;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>A floor of the tower.</summary>
public sealed class ChallengeTowerTestScene : BattleTestScene
{
    public required int TowerID { get; init; }

    public override GameMode Mode => GameMode.Challenge_Tower;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var battle = scene.Create<ChallengeTowerStageManager>();
        battle.Initialize(TowerID, heroes);
        return battle;
    }
}
