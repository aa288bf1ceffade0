using Game.Battle.Flow;
using Game.Battle.Modes;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>A stage of a sky island.</summary>
public sealed class SkyIslandStageTestScene : BattleTestScene
{
    public required int StageID { get; init; }

    public int Wave { get; init; } = 1;

    public override GameMode Mode => GameMode.Sky_Island;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var battle = scene.Create<SkyIslandStageManager>();
        battle.Initialize(StageID, Wave, heroes, []);
        return battle;
    }
}
