namespace QvApiModels.Guild.War;

/// <summary>A defender's hit points during a battle.</summary>
public sealed class BattleUnit
{
    public long Id { get; set; }
    public int UnitMetaId { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
