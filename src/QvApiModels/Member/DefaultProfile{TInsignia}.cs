namespace QvApiModels.Member;

/// <summary>A user with the insignia, in their short or their full form.</summary>
public class DefaultProfile<TInsignia>
{
    public DefaultProfile()
    {
    }

    public DefaultProfile(DefaultProfile<TInsignia>? source)
    {
        if (source != null)
        {
            User = source.User;
            Insignia = source.Insignia;
        }
    }

    public User? User { get; set; }
    public TInsignia? Insignia { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
