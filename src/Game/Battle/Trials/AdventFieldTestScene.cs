using Game.Battle.Flow;
using Game.Battle.Modes;
using QvApiModels.Hero;
using QvMetaTable.Defines;

namespace Game.Battle.Trials;

/// <summary>A field of an advent.</summary>
public sealed class AdventFieldTestScene : BattleTestScene
{
    public required int FieldId { get; init; }

    public int FieldMobLv { get; init; } = 1;

    public int OperationId { get; init; }

    public override GameMode Mode => GameMode.Advent;

    protected override IngameStageManager Create(IngameScene scene, List<HeroInventoryUnitWithCostume> heroes)
    {
        var battle = scene.Create<AdventFieldStageManager>();
        battle.Initialize(FieldId, FieldMobLv, lobbyId: 0, OperationId, heroes);
        return battle;
    }
}
