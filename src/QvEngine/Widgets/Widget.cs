using QvEngine.Audio;
using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>Something that the player can use, in the looks that its style has for its states.</summary>
public abstract class Widget : Component
{
    /// <summary>Whether it answers touches. One that does not looks disabled too.</summary>
    public bool Interactable
    {
        get;
        set
        {
            field = value;
            ShowUse();
        }
    } = true;

    /// <summary>The look alone: a widget that only looks disabled is still used, and may answer why it cannot help now.</summary>
    public bool LooksEnabled
    {
        get => field && Interactable;
        set
        {
            field = value;
            ShowUse();
        }
    } = true;

    /// <summary>The path of the sound that answers a tap, unless those who listen to the tap start a sound of their own. Empty: none.</summary>
    public string Sound { get; set; } = "";

    /// <summary>Does what a tap does, and lets it be heard.</summary>
    private protected void Tap(Action act)
    {
        long before = Mixer.Started;
        act();
        if (Sound.Length > 0 && Mixer.Started == before) SoundEffects.Play(Sound);
    }

    /// <summary>Makes the whole rectangle react, by the object's own picture if it has one.</summary>
    private protected void CatchTouches()
    {
        if (GameObject.Graphic is { } graphic) graphic.CatchesTouches = true;
        else GameObject.Add<TouchArea>();
    }

    private void ShowUse() => Show("disabled", !LooksEnabled);

    /// <summary>Begins or ends a state for which the style may have a look.</summary>
    private protected void Show(string state, bool on)
    {
        // A template takes on its states before its looks are known, so it must remember them.
        if (on) GameObject.GetOrAdd<Looks>().Turn(state, true);
        else if (Get<Looks>() is { } looks) looks.Turn(state, false);
    }
}
