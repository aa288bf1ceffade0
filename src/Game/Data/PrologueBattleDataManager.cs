using QvApiModels.Hero;
using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>The battles of the first story, which the player fights with heroes who are lent.</summary>
public sealed partial class PrologueBattleDataManager
{
    public CampaignData? StageData { get; set; }

    public List<HeroInventoryUnitWithCostume> Heros { get; set; } = [];

    public int CurrentStageId => StageData?.Id ?? 0;
}
