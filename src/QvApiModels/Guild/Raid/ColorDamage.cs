namespace QvApiModels.Guild.Raid;

public sealed class ColorDamage
{
    public ColorType ColorType { get; set; }
    public long Damage { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
