using Game.Data;
using Game.Lobby;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Heroes;

/// <content>Levels, promotion and awakening.</content>
public sealed partial class HeroDetailPage
{
    /// <summary>With more levels at once the light no longer rises at each of them.</summary>
    private const int MostFlashes = 20;

    [Bind] private GameObject _goUnitLv;
    [Bind] private GameObject _goAcquiredInfo;
    [Bind] private GameObject _goNotAcquiredTxt;
    [Bind] private Button _btnMeet;
    [Bind] private GameObject _goGrowthKeys;
    [Bind] private GameObject _goCurrency;
    [Bind] private GameObject _goAdvanceText;
    [Bind] private HeroUpConsumeListItem[] _levelUpCurrencies = [];
    [Bind] private Button _btnLevelUp;
    [Bind] private GameObject _goOffMaxLv;
    [Bind] private Button _btnSelectLevel;
    [Bind] private HeroDetailSelectLevel _selectLevelObj;
    [Bind] private Button _btnPromote;
    [Bind] private Button _btnAwaken;
    [Bind] private GameObject _goAwakenOff;
    [Bind] private GameObject _goAwakenOn;
    [Bind] private GameObject _goAwakenDone;
    [Bind] private HeroDetailHeroUpgrade _heroUpgradeObj;
    [Bind] private HeroDetailHeroUpgradeDone _heroUpgradeDoneObj;
    [Bind] private HeroDetailAwaken _awakenObj;
    [Bind] private HeroDetailAwakenDone _awakenDoneObj;
    [Bind] private float _levelUpFxTime = 0.15f;
    [Bind] private float _levelUpFxMaxTime = 2;
    [Bind] private float _skillUpFxTime = 0.3f;
    [Bind] private float _skillUpFxMaxTime = 3;

    private LevelUpState _levelUpState;
    private Tween? _climbing;

    public enum LevelUpState
    {
        None,
        OffCurrencyLack,
        OffPromoteLack,
        OffMaxLevelLack,
        On,
    }

    public enum AwakenState
    {
        Disable,
        Off,
        On,
        Done,
    }

    /// <summary>The number runs up, and light rises around the hero at each level.</summary>
    public void ShowLevelUpFx(int originalLevel, int newLevel)
    {
        RefreshData();
        _figureInfo.Cheer();
        int shown = originalLevel, stride = newLevel - originalLevel <= MostFlashes ? 1 : 2;
        Climb(originalLevel, newLevel, MathF.Min(_levelUpFxTime * (newLevel - originalLevel), _levelUpFxMaxTime), Ease.OutQuad, level =>
        {
            RefreshLevel(level);
            if (level - shown < stride) return;
            shown = level;
            _figureInfo.ShowLevelUpFx();
        }, () =>
        {
            RefreshLevel(newLevel);
            _figureInfo.ShowLevelUpFx();
        });
    }

    public void OnResHeroUpgrade(int preCount, int curCount, long[] preValues, long[] curValues)
    {
        SoundManager.PlayUISound(SoundManager.Efx.HeroPromote);
        _heroUpgradeDoneObj.Show(preCount, curCount, preValues, curValues);
        RefreshData();
        RefreshMaxLevel();
        RefreshStarGrade();
        if (_curBottomTabType == BottomTabType.Hero) OnClick_HeroUpgradeMode();
    }

    /// <param name="doneClose">What comes once the player has seen the new look.</param>
    public void OnAwakenDone(Action? doneClose = null)
    {
        SoundManager.PlayUISound(SoundManager.Efx.HeroPromote);
        _awakenObj.GameObject.SetActive(false);
        _awakenDoneObj.Closed = doneClose;
        _awakenDoneObj.Show();
        RefreshData();
        RefreshStarGrade();
        RefreshFigureUnit();
        ShowGrowthKeys(true);
    }

    public void OnResReinforceSkill(int[] origLvs, int[] newLvs)
    {
        int steps = newLvs.Sum() - origLvs.Sum();
        RefreshData();
        _figureInfo.Cheer();
        Climb(0, steps, MathF.Min(_skillUpFxTime * steps, _skillUpFxMaxTime), Ease.OutCubic, _ => _figureInfo.ShowSkillUpFx(), () =>
        {
            _figureInfo.ShowSkillUpFx();
            _reinforceSkillObj.OnReinforceSkillDone(origLvs, newLvs);
        });
    }

    /// <summary>One step is there at once, and the next tap counts. Of several each is shown, with the page locked, until a tap hurries to the last one.</summary>
    private void Climb(int from, int to, float seconds, Func<float, float> ease, Action<int> stepped, Action arrived)
    {
        if (to - from < 2)
        {
            arrived();
            return;
        }

        _goLockPlane.SetActive(true);
        int shown = from;
        _climbing = this.Run(from, to, seconds, value =>
        {
            if ((int)value == shown || (int)value == to) return;
            stepped(shown = (int)value);
        }).SetEase(ease).OnComplete(() =>
        {
            _goLockPlane.SetActive(false);
            arrived();
        });
    }

    private void StartGrowth()
    {
        _btnMeet.Clicked += () => LobbyScene.GoTo(
            LobbyScene.FindWayToBox(_content.Unit.Id) ?? (_content.Unit.BirthGrade == BirthGrade.Star6 ? LobbyScene.Inv_MoveLegendGacha : LobbyScene.Inv_SummonLobby));
        _btnLockPlane.Clicked += () => _climbing?.Complete();
        _btnLevelUp.Clicked += OnClick_LevelUp;
        _btnSelectLevel.Clicked += OnClick_SelectLevel;
        _btnPromote.Clicked += OnClick_HeroUpgradeMode;
        _btnAwaken.Clicked += OnClick_AwakenMode;
        _selectLevelObj.Changed = ShowSelectedLevel;
        _selectLevelObj.Closed = CloseLevelSelector;
        _heroUpgradeObj.Closed = _awakenObj.Closed = () => ShowGrowthKeys(_curBottomTabType == BottomTabType.Hero);
    }

    private void RefreshGrowth()
    {
        bool isOwned = _content.IsAcquiredHero;
        _goAcquiredInfo.SetActive(isOwned);
        _goNotAcquiredTxt.SetActive(!isOwned);
        // Whoever can take the hero out of a box need not go to the tavern.
        bool isInBag = LobbyScene.FindWayToBox(_content.Unit.Id) != null;
        _btnMeet.LooksEnabled = isInBag || !HeroDataManager.IsContentsLock(ContentsType.Tavern);
        _btnMeet.Text = isInBag
            ? LocalText.GetStringFormat("Item_Source", LocalText.GetString("Contents_Title_Inventory"))
            : LocalText.GetString("Common_Btn_Contract");
        _levelUpState = _content.GetLevelupState();
        _btnLevelUp.LooksEnabled = _btnSelectLevel.LooksEnabled = _levelUpState == LevelUpState.On && !HeroDataManager.IsContentsLock(ContentsType.LevelUp);
        _goOffMaxLv.SetActive(_levelUpState == LevelUpState.OffMaxLevelLack);
        _goAdvanceText.SetActive(_levelUpState == LevelUpState.OffPromoteLack);
        _goCurrency.SetActive(_levelUpState is LevelUpState.On or LevelUpState.OffCurrencyLack);
        RefreshLevelUpCurrencies(_content.SelectLevel);
        _btnPromote.GameObject.SetActive(_content.IsPromote);
        var awaken = _content.GetAwakenState();
        _btnAwaken.GameObject.SetActive(awaken != AwakenState.Disable);
        _goAwakenOff.SetActive(awaken == AwakenState.Off);
        _goAwakenOn.SetActive(awaken is AwakenState.On or AwakenState.Done);
        _goAwakenDone.SetActive(awaken == AwakenState.Done);
    }

    private void RefreshLevelUpCurrencies(int level) =>
        HeroUpConsumeListItem.Show(_levelUpCurrencies, [.. (_content.GetLevelUpConsumes(level) ?? []).Select(HeroDetailContent.ToCost)]);

    private void ShowGrowthKeys(bool isShown) => _goGrowthKeys.SetActive(isShown && _content.IsAcquiredHero);

    private void OnClick_LevelUp()
    {
        SoundManager.PlayUISound(SoundManager.Btn.HeroLevelUp);
        DataManager.ContentUnlock.OpenContent(ContentsType.LevelUp, () =>
        {
            switch (_levelUpState)
            {
                case LevelUpState.On:
                    _content.OnReqLevelUp();
                    CloseLevelSelector();
                    break;
                case LevelUpState.OffCurrencyLack:
                    HeroUpConsumeListItem.TellMissing(_levelUpCurrencies);
                    break;
                case LevelUpState.OffMaxLevelLack:
                    ToastManager.ShowSystemMsgStringId("HeroInfo_LevelUp_Maxlevel");
                    break;
            }
        });
    }

    private void OnClick_SelectLevel()
    {
        if (_selectLevelObj.IsActiveSelf) CloseLevelSelector();
        else if (_btnSelectLevel.LooksEnabled) _selectLevelObj.Show();
    }

    private void ShowSelectedLevel()
    {
        RefreshLevelUpCurrencies(_content.SelectLevel);
        foreach (var stat in _txtStats) stat.Preview(_content.GetStatValue(stat.Type, _content.SelectLevel, _content.Row.PromoteCount));
    }

    private void CloseLevelSelector()
    {
        if (!_selectLevelObj.IsActiveSelf) return;
        _selectLevelObj.Hide();
        RefreshLevelUpCurrencies(0);
        foreach (var stat in _txtStats) stat.Preview(null);
    }

    private void OnClick_HeroUpgradeMode()
    {
        CloseLevelSelector();
        if (!_content.IsAcquiredHero || _content.GetHeroUpgradeInfo() is not { } data)
        {
            _heroUpgradeObj.EndAni();
            return;
        }

        _figureInfo.StopAction();
        ShowGrowthKeys(false);
        _heroUpgradeObj.Show(data);
    }

    private void OnClick_AwakenMode()
    {
        CloseLevelSelector();
        var state = _content.GetAwakenState();
        if (state == AwakenState.Off) ToastManager.ShowSystemMsgStringId("HeroInfo_Awake_LowStar");
        if (!_content.IsAcquiredHero || state != AwakenState.On)
        {
            _awakenObj.EndAni();
            return;
        }

        _figureInfo.StopAction();
        ShowGrowthKeys(false);
        _awakenObj.Show(_content.GetAwakenInfo());
    }
}
