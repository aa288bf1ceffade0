namespace Game.Shell.Start;

/// <summary>What the player has ticked on the consent board, and what a tick changes beside itself.</summary>
public sealed class PolicyAnswers
{
    public bool All { get; private set; }

    public bool Terms { get; private set; }

    public bool Privacy { get; private set; }

    public bool Push { get; private set; }

    public PushNight Night { get; private set; }

    /// <summary>The two duties. Reminders are a matter of taste.</summary>
    public bool CanStart => Terms && Privacy;

    public void FlipAll()
    {
        All = Terms = Privacy = Push = !All;
        // Reminders at night are agreed to by themselves, never in passing.
        Night = All ? PushNight.Off : PushNight.Disable;
    }

    public void FlipTerms()
    {
        Terms = !Terms;
        CountAll();
    }

    public void FlipPrivacy()
    {
        Privacy = !Privacy;
        CountAll();
    }

    public void FlipPush()
    {
        Push = !Push;
        Night = Push ? PushNight.Off : PushNight.Disable;
        CountAll();
    }

    public void FlipNight()
    {
        if (Night != PushNight.Disable) Night = Night == PushNight.On ? PushNight.Off : PushNight.On;
    }

    private void CountAll() => All = Terms && Privacy && Push;
}
