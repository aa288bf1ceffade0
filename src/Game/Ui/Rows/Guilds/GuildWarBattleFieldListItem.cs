using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Guilds;

/// <summary>Two members of the same strength who face each other. Every other lane stands farther inside.</summary>
public sealed class GuildWarBattleFieldListItem : ListItem<GuildWarBattleFieldListItem.ItemData>
{
    [Bind] private Image _imgBoard;
    [Bind] private GuildWarMemberState _player;
    [Bind] private GuildWarMemberState _opponent;
    [Bind] private float _insideX = 70;
    [Bind] private float _outsideX;

    public enum Position
    {
        InSide,
        OutSide,
    }

    public enum MemberType
    {
        Player,
        Opponent,
    }

    /// <summary>A castle was tapped.</summary>
    [NotInLayout]
    public Action<MemberType, GuildWarMemberState.MemberStateData>? ClickEventMemberState { get; set; }

    /// <summary>A beaten troop should be there again.</summary>
    [NotInLayout]
    public Action? Regenerated { get; set; }

    protected override void Show(ItemData data)
    {
        string end = data.IsBgGradationTop ? "_top" : data.IsBgGradationBottom ? "_bottom" : "";
        _imgBoard.Sprite = Sprites.Find((data.BgType == GuildWarBgType.Day ? "guild_field_day" : "guild_field_night") + end);
        float x = data.Position == Position.InSide ? _insideX : _outsideX;
        Show(_player, data.PlayerTeamData, x);
        Show(_opponent, data.OpponentTeamData, -x);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _player.Btn.Clicked += () => OnClick(MemberType.Player, (Data as ItemData)?.PlayerTeamData);
        _opponent.Btn.Clicked += () => OnClick(MemberType.Opponent, (Data as ItemData)?.OpponentTeamData);
        _player.Regenerated += OnRegenerated;
        _opponent.Regenerated += OnRegenerated;
    }

    private void OnClick(MemberType type, GuildWarMemberState.MemberStateData? member)
    {
        if (member != null) ClickEventMemberState?.Invoke(type, member);
    }

    private void OnRegenerated() => Regenerated?.Invoke();

    private static void Show(GuildWarMemberState castle, GuildWarMemberState.MemberStateData? member, float x)
    {
        castle.SetActive(member != null);
        castle.Transform.AnchoredPosition = castle.Transform.AnchoredPosition with { X = x };
        if (member != null) castle.UpdateView(member);
    }

    public sealed class ItemData : ListItemData
    {
        public GuildWarBgType BgType { get; set; }

        public Position Position { get; set; }

        /// <summary>It is the first lane.</summary>
        public bool IsBgGradationTop { get; set; }

        /// <summary>It is the last lane.</summary>
        public bool IsBgGradationBottom { get; set; }

        public GuildWarMemberState.MemberStateData? PlayerTeamData { get; set; }

        public GuildWarMemberState.MemberStateData? OpponentTeamData { get; set; }
    }
}
