using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace Showings.Practice;

/// <summary>Takes blows until it goes to bed. In each wave another one stands in its place, a little tougher.</summary>
public sealed class PracticeMonster : PracticeFigure
{
    private const float GrowthPerWave = 0.15f;
    private const int StrongBlow = 120;

    [Bind] private ProgressBar _bar;
    [Bind] private ClipPlayer _presence;
    [Bind] private ClipPlayer[] _numbers;

    /// <summary>Who stands here, wave by wave: "class/figure".</summary>
    [Bind] private string[] _cast = [];
    [Bind] private int _firstHealth;

    private int _health;
    private int _fullHealth;
    private int _nextNumber;

    public bool IsAwake => _health > 0;

    public void Appear(int wave)
    {
        string[] who = _cast[wave % _cast.Length].Split('/');
        Figure.Data = SkeletonData.Load($"Unit/{who[0]}/{who[1]}/sd/normal/{who[1]}_sd_normal_SkeletonData");
        Figure.Play("idle");
        _health = _fullHealth = (int)(_firstHealth * (1 + (GrowthPerWave * wave)));
        _bar.Jump(1);
        _presence.Play("appear");
    }

    public override void Receive(int power, Color color)
    {
        if (!IsAwake)
        {
            // The blow was on its way when this one dropped off.
            if (Field.Target != null) Field.Target.Receive(power, color);
            return;
        }

        _health = Math.Max(0, _health - power);
        _bar.Value = _health / (float)_fullHealth;
        Flash(Color.White);
        ShowNumber(power, color);
        SoundEffects.Play(power < StrongBlow ? "Sounds/Ingame/Ingame_Block_Hit_Normal" : "Sounds/Ingame/Ingame_Block_Hit_Strong");
        if (IsAwake)
        {
            PlayOnce("hit");
            return;
        }

        Figure.Play("fall", loops: false);
        _presence.Play("leave");
        SoundEffects.Play("Sounds/Ingame/Ingame_Death_Mob_Normal");
    }

    private void ShowNumber(int damage, Color color)
    {
        var number = _numbers[_nextNumber++ % _numbers.Length];
        var text = number.GameObject.GetInChildren<Text>()!;
        text.Value = $"-{damage}";
        text.BottomColor = color;
        number.GameObject.SetActive(true);
        number.Play();
    }
}
