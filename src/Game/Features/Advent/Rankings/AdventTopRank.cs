using System.Globalization;
using Game.Shell;
using Game.Ui;
using QvApiModels.Advent;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Rankings;

/// <summary>One of the three best, on the block of their place.</summary>
public sealed class AdventTopRank : ContentViewBase
{
    [Bind] private Button _btn;
    [Bind] private Image _imgFlag;
    [Bind] private Image _imgFlagBar;
    [Bind] private AdventPerson _person;
    [Bind] private Text _txtPoint;

    private Data? _data;

    /// <summary>Hears of a tap, with the player's id.</summary>
    [NotInLayout]
    public Action<long>? ClickEvent { get; set; }

    /// <param name="data">Null when nobody has this place.</param>
    public void UpdateView(Data? data)
    {
        _data = data;
        GameObject.SetActive(data != null);
        if (data == null) return;
        _imgFlag.Sprite = AtlasService.GetUserInfoFlag(data.Flag?.ResourceName);
        _imgFlagBar.Sprite = AtlasService.GetUserInfo(data.Flag?.ResourceBarName);
        _person.Show(data.Player);
        _txtPoint.Value = data.Player.Point.ToString("n0", CultureInfo.InvariantCulture);
    }

    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke(_data?.Player.UserId ?? 0);

    /// <summary>A player with the flag that they chose, or the one that everybody begins with.</summary>
    public sealed class Data(AdventRankingList player)
    {
        public AdventRankingList Player => player;

        public long Rank => player.RankingOrder;

        public UserFlagData? Flag { get; } =
            GameService.Instance.MetaTableManager.UserFlagRepository.Get(player.FlagMetaId) ?? GameService.Instance.MetaTableManager.UserFlagRepository.Get(1);
    }
}
