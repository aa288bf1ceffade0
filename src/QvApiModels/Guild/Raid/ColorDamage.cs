namespace QvApiModels.Guild.Raid;

/// <summary>The damage done with one colour. No endpoint carries it.</summary>
public sealed class ColorDamage
{
    public ColorType ColorType { get; set; }
    public long Damage { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
