/*
 * Shows a guild member as a duel opponent: picture, name, battle power and heroes. ItemData only
 * wraps the GuildDuelUser, and Show reads it afresh each time. The attack button is tied to the
 * inherited OnClick.
 */
using System.Globalization;
using Game.Ui.Widgets;
using QvApiModels.Guild.Duel;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Guilds;

/// <summary>A member to measure oneself with, and who would wait there. Its key does what a tap on the row does.</summary>
public sealed class GuildDuelListItem : ListItem<GuildDuelListItem.ItemData>
{
    /// <summary>
    /// May be absent from a layout, so Show checks it before use.
    /// </summary>
    [Bind] private UserThumbnail? _userThumbnail;
    [Bind] private Text _txtNickname;
    [Bind] private Text _txtPower;
    [Bind] private UIHeroIcon[] _heroes = [];
    [Bind] private Button _btnAttack;

    protected override void Show(ItemData data)
    {
        var user = data.DuelUser;
        if (_userThumbnail != null) _userThumbnail.UpdateView(user.ThumbnailMetaId, user.FrameMetaId);
        _txtNickname.Value = user.NickName ?? "";
        _txtPower.Value = user.BattlePower.ToString("n0", CultureInfo.InvariantCulture);
        // Each icon is updated, those past the end of the list with null, so no hero of an earlier
        // member stays. With five icons and three heroes the last two get null. A missing list
        // makes the comparison false, and all of them get null.
        for (int i = 0; i < _heroes.Length; i++)
            _heroes[i].UpdateView(i < user.CostumedHeroes?.Count ? new UIHeroIcon.Data(user.CostumedHeroes[i].UnitMetaId, user.CostumedHeroes[i].Level, false) : null);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnAttack.Clicked += OnClick;
    }

    public sealed class ItemData(GuildDuelUser duelUser) : ListItemData
    {
        public GuildDuelUser DuelUser { get; } = duelUser;
    }
}
