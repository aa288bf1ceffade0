using QvEngine;

namespace Game.Services.Sounds;

/// <summary>Plays all music and sounds of the game.</summary>
public sealed partial class SoundManager : Component
{
    public void OnInitialize() { }

    public static void PlayUISound(Btn btnType) { }

    public static void PlayUISound(Efx type, bool loop = false) { }

    public static void PlayUISoundOneInSameTime(Efx type, bool loop = false) { }
}
