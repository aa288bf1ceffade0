using System.Collections;
using System.Numerics;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services.Sounds;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;

namespace Game.Battle.Hud;

/// <content>How the card moves: when it is hit, falls, comes back, or uses its skill.</content>
public sealed partial class UICardUnit
{
    private const float TurnSeconds = 0.05f;
    private const float SkillSeconds = 0.2f;
    private const float ShakeWidth = 8;
    private const float ShakeSeconds = 0.35f;

    /// <summary>The card seen from its edge, a little taller.</summary>
    private static readonly Vector2 Edge = new(0, 1.2f);

    public override void Negative()
    {
        _hitAnimation.Play();
        _transToFlip.Shake(ShakeWidth, ShakeSeconds);
        if (Canvases.Field is var field && field != null) field.MoodToHitDamage();
    }

    public override IEnumerator Dead(UnitBase unit)
    {
        yield return base.Dead(unit);
        SoundManager.Play_SoundClipOneInSameTime("Sounds/Ingame/", "Ingame_Death_Mob_Normal");
        PossibleUseSkill(false);
        _statusBar.Health.Clear();
        SetGray(true);
        ShowChain(false);
    }

    public override void Revive(long addedHp, long curHp, long maxHp, long curMp, long maxMp)
    {
        base.Revive(addedHp, curHp, maxHp, curMp, maxMp);
        SetGray(false);
    }

    /// <summary>The card turns, the hero's picture springs out of it and goes back, and then the skill does its work.</summary>
    public override IEnumerator UseSkill(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
    {
        _statusBar.Health.ForceEnd();
        if (_uiUseSkillFx != null)
        {
            var home = _useSkillTf.Position;
            SoundManager.Play_SoundClipOneInSameTime("Sounds/Ingame/", "SFX_Ingame_Skill_Common_Cut_In_1");
            var picture = _uiUseSkillFx.LoadAsync();
            FadeGaugeAlpha(0, TurnSeconds);
            yield return _transToFlip.ScaleTo(Edge, TurnSeconds);
            yield return picture;
            _uiUseSkillFx.Transform.Position = home;
            _uiUseSkillFx.GameObject.SetActive(true);

            // The picture is as wide as the screen, whoever's card it comes from.
            _uiUseSkillFx.Transform.MoveWorldTo(home with { X = 0 }, SkillSeconds);
            yield return _uiUseSkillFx.Flip();
            _uiUseSkillFx.Transform.MoveWorldTo(home, SkillSeconds);
            yield return _uiUseSkillFx.UnFlip();
            _uiUseSkillFx.GameObject.SetActive(false);
            FadeGaugeAlpha(1, TurnSeconds);
            yield return _transToFlip.ScaleTo(1, TurnSeconds);
        }

        yield return ShowHits(funcHits);
    }

    private void SetGray(bool on)
    {
        foreach (var image in _grayScaleOnDead) image.Effect = on ? GreyEffect.Full : null;
        _statusBar.SetGrayHpGauge(on);
        _statusBar.SetGrayMpGauge(on);
    }
}
