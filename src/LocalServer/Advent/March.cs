using QvMetaTable;

namespace LocalServer.Advent;

/// <summary>An operation under way: its fields, and the boss behind them with the wounds of all attacks so far.</summary>
internal sealed class March
{
    public int OperationId { get; set; }

    public List<int> FieldIds { get; set; } = [];

    public List<int> ClearedFieldIds { get; set; } = [];

    /// <summary>The field at which a battle goes on, or 0.</summary>
    public int OpenFieldId { get; set; }

    public int BossListId { get; set; }

    /// <summary>The place in the <see cref="BossChain"/>, from 0.</summary>
    public int Step { get; set; }

    public long Health { get; set; }

    /// <summary>The oldest first.</summary>
    public List<BossAttack> Attacks { get; set; } = [];

    /// <summary>Whether an update has left all of it in the tables.</summary>
    public bool IsKnown(MetaTableService tables) => tables.AdventOperationRepository.Get(OperationId) != null
        && FieldIds.TrueForAll(id => tables.AdventFieldRepository.Get(id) != null)
        && tables.AdventBossListRepository.Get(BossListId) != null && Step <= new BossChain(tables, BossListId).LastStep;
}
