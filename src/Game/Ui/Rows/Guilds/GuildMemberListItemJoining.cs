/*
 * Shows a person who asks to join a guild, with buttons to refuse or approve. Both buttons go
 * through Answer, which passes the request's id and the person's name to the matching callback;
 * the answer itself is left to the listener.
 */
using QvApiModels.Guild;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Guilds;

/// <summary>Somebody at the door.</summary>
public sealed class GuildMemberListItemJoining : GuildMemberListItem
{
    [Bind] private Button _btnRefuse;
    [Bind] private Button _btnApprove;

    /// <summary>The request, and who made it.</summary>
    [NotInLayout]
    public Action<long, string>? ClickEventRefuse { get; set; }

    /// <inheritdoc cref="ClickEventRefuse"/>
    [NotInLayout]
    public Action<long, string>? ClickEventApproveJoin { get; set; }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The lambdas read the callback at the time of the click, so a listener may be set or
        // replaced after the row has started.
        _btnRefuse.Clicked += () => Answer(ClickEventRefuse);
        _btnApprove.Clicked += () => Answer(ClickEventApproveJoin);
    }

    private void Answer(Action<long, string>? listener)
    {
        // The next one in the list comes up to this place.
        TouchDispatcher.IgnoreRepeat();
        // Takes the request that the row holds now. With other data, or no listener, nothing is
        // sent.
        if (Data is GuildMemberListItemJoiningData data) listener?.Invoke(data.JoinId, data.Member.Nickname ?? "");
    }

    public sealed class GuildMemberListItemJoiningData(ListGuildUserJoining member, int index) : GuildMemberListItemData(member, index)
    {
        public long JoinId { get; } = member.JoinId;
    }
}
