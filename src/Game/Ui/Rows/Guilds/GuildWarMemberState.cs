using System.Globalization;
using Game.Ui.Widgets;
using QvApiModels.Guild.War;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Guilds;

/// <summary>A member's castle in the war: who holds it, what is left of the troop, and what goes on there right now.</summary>
public sealed partial class GuildWarMemberState : ContentViewBase
{
    [Bind] private Button _btn;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtPower;
    [Bind] private Image _imgCastle;
    [Bind] private GameObject[] _castleEffects = [];
    [Bind] private GuildWarMemberStateHeroIcon[] _heroIcons = [];
    [Bind] private GameObject _goReady;
    [Bind] private GameObject _goDuring;
    [Bind] private GameObject _goRegen;
    [Bind] private Countdown _regenTime;
    [Bind] private Text _txtAttackCount;
    [Bind] private Text _txtDefenceCount;
    [Bind] private Graphic[] _uiEffects = [];

    /// <summary>The troop should have rested by now.</summary>
    public event Action? Regenerated;

    public Button Btn => _btn;

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void UpdateView(MemberStateData data)
    {
        _txtNickname.Value = data.Nickname;
        _txtPower.Value = data.Power.ToString("n0", CultureInfo.InvariantCulture);
        _imgCastle.Sprite = AtlasService.GetGuildWar(data.CastleImgName);
        for (int i = 0; i < _castleEffects.Length; i++) _castleEffects[i].SetActive(i == data.EliminateCount);
        for (int i = 0; i < _heroIcons.Length; i++) _heroIcons[i].UpdateView(i < data.HeroIconDatas.Count ? data.HeroIconDatas[i] : null);
        _goReady.SetActive(data.State == MemberState.Ready);
        _goDuring.SetActive(data.State == MemberState.During);
        _goRegen.SetActive(data.State == MemberState.RegenTime);
        if (data.State == MemberState.RegenTime) _regenTime.Begin(Countdown.Soon(data.RegenTime), () => Regenerated?.Invoke());
        else _regenTime.Stop();
        _txtAttackCount.Value = data.AttackCount.ToString(CultureInfo.InvariantCulture);
        _txtDefenceCount.Value = data.DefenceCount.ToString(CultureInfo.InvariantCulture);
        UIUtils.SetUIEffectModeInGroup(_uiEffects, data.IsAllDie ? UIEffectMode.GrayScale : UIEffectMode.None);
    }
}
