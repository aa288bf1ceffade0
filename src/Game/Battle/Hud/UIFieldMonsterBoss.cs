using Game.Services.Sounds;

namespace Game.Battle.Hud;

/// <summary>A boss falls louder than the others.</summary>
public sealed class UIFieldMonsterBoss : UIFieldMonster
{
    protected override void PlayDieSoundClip() => SoundManager.Play_SoundClipOneInSameTime(SoundFolder, "Ingame_Death_Mob_Boss");
}
