using System.Globalization;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Players;

/// <summary>Who a player is: marks, level, the strongest heroes, and what they have done so far.</summary>
public sealed class UserInfo : ContentViewBase
{
    [Bind] private ScrollView _scroll;
    [Bind] private UserMark _userMark;
    [Bind] private Image _imgGround;
    [Bind] private Image _imgFloor;
    [Bind] private SkeletonGraphic _figure;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtLevel;
    [Bind] private ProgressBar _exp;
    [Bind] private Text _txtPower;
    [Bind] private Image[] _imgHeroes = [];
    [Bind] private Image[] _imgFrames = [];
    [Bind] private UILayoutContainer _records;
    [Bind] private GameObject[] _goOwn = [];

    private Profile? _profile;

    [NotInLayout]
    public Action? ClickNicknameChange { get; set; }

    [NotInLayout]
    public Action? ClickUserMarkChange { get; set; }

    public void SetProfile(Profile profile) => _profile = profile;

    public void ScrollToTop() => _scroll.Offset = default;

    public void UpdateView()
    {
        if (_profile is not { User: { } user } profile) return;
        foreach (var key in _goOwn) key.SetActive(ClickUserMarkChange != null);
        SetNickname();
        SetEquipInfo();
        _txtLevel.Value = user.Level.ToString(CultureInfo.InvariantCulture);
        long needed = MetaTableManager.UserLevelRepository.GetExpToNext(user.Level);
        _exp.Text = needed > 0 ? $"{UIUtils.ToMonetary(user.Exp)}/{UIUtils.ToMonetary(needed)}" : LocalText.GetString("Common_Full");
        _exp.Value = needed > 0 ? Math.Min((float)user.Exp / needed, 1) : 1;
        ShowPowers(DataManager.User.GetUserPowers(profile));
        _records.Clear();
        foreach (var record in DataManager.User.GetGameLogDatas(profile)) _records.AddElement<UserInfoGameLogSlot>().UpdateView(record.StrTitle, record.StrValue);
    }

    public void SetNickname() => _txtNickname.Value = _profile?.User?.Nickname ?? "";

    public void SetEquipInfo()
    {
        if (_profile?.Insignia is not { } insignia) return;
        _userMark.UpdateView(insignia.ThumbnailMetaId, insignia.FrameMetaId, insignia.FlagMetaId, insignia.TitleMetaId);
        if (DataManager.User.GetUserInfoData(_profile).EquipThumbnailData is { } portrait) ShowFigure(portrait.ThumbnailType, portrait.ThumbnailId);
    }

    private void ShowFigure(ThumbnailType type, int id)
    {
        if (type == ThumbnailType.Helper)
        {
            ShowGround(ColorType.Blue);
            GameUtils.SetSpineHelperId(_figure, id, HelperSpineViewType.UserInfo);
            return;
        }

        var costume = type == ThumbnailType.Costume ? MetaTableManager.UnitCostumeRepository.Get(id) : null;
        int unitId = costume?.UnitId ?? id;
        if (MetaTableManager.UnitRepository.Get(unitId) is not { } unit) return;
        ShowGround(unit.ColorType);
        GameUtils.SetUnitSpine(_figure, unitId, ResourceType.SD, costume?.Id ?? 0, view: UnitSpineViewType.UserInfo);
    }

    private void ShowGround(ColorType color)
    {
        _imgGround.Sprite = AtlasService.GetTavernAttributeBg(color);
        _imgFloor.Sprite = SpriteService.GetUnitInfoFloor(color);
    }

    private void ShowPowers(List<UserPower> powers)
    {
        _txtPower.Value = UserDataManager.GetSumUserTotalPower(powers).ToString("N0", CultureInfo.InvariantCulture);
        for (int i = 0; i < _imgHeroes.Length; i++)
        {
            _imgHeroes[i].GameObject.Parent!.SetActive(i < powers.Count);
            if (i >= powers.Count) continue;
            _imgHeroes[i].Sprite = AtlasService.GetUnitLargeIcon(powers[i].UnitResourceId, ResourceType.Illust, powers[i].UnitCostumeMetaId);
            _imgFrames[i].Sprite = AtlasService.GetUnitSmallFrame(powers[i].Color);
        }
    }

    [Bind]
    private void OnClick_Power()
    {
        if (_profile is { } profile)
            GameService.Instance.PopupManager.OpenPopup(PopupId.UserPower, popup => ((UserPowerPopup)popup).SetData(DataManager.User.GetUserPowers(profile)));
    }

    [Bind] private void OnClick_NicknameChange() => ClickNicknameChange?.Invoke();

    [Bind] private void OnClick_UserMarkChange() => ClickUserMarkChange?.Invoke();
}
