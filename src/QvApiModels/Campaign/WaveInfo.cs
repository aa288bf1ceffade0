/*
 * Lists figures per unit for enemies and heroes, while helper and field have only wave totals
 * here. Nothing is summed, and either list may be null.
 */
namespace QvApiModels.Campaign;

/// <summary>One wave in a server's battle statistics.</summary>
public sealed class WaveInfo
{
    public int Wave { get; set; }
    public List<EnemyUnit>? EnemyUnits { get; set; }
    public List<FriendlyUnit>? FriendlyUnits { get; set; }
    public int HelperId { get; set; }
    public long HelperDamage { get; set; }
    public long HelperRecovery { get; set; }
    public long FieldDamage { get; set; }
    public long FieldRecovery { get; set; }
    public int RemoveBlockCount { get; set; }
    public int MaxComboCount { get; set; }
}
