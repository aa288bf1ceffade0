namespace QvApiModels.Guild.War;

public sealed class BattleUnit
{
    public long Id { get; set; }
    public int UnitMetaId { get; set; }
    public long CurrentHp { get; set; }
    public long MaxHp { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
