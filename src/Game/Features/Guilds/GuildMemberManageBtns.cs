using System.Numerics;
using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Guild.Enums;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Data.GuildDataManager;
using Member = Game.Ui.Rows.Guilds.GuildMemberListItemManagement.GuildMemberListItemManagementData;

namespace Game.Features.Guilds;

/// <summary>What the player's post allows to do with a member. It floats over the list.</summary>
public sealed class GuildMemberManageBtns : ContentPart<GuildMemberManagementContent>
{
    /// <summary>Free room between the keys and the edges of the screen.</summary>
    private const float Edge = 12, HalfWidth = 150, NameHeight = 80, KeyHeight = 78;

    [Bind] private GameObject _root;
    [Bind] private Text _txtName;
    [Bind] private Button _btnInfo;
    [Bind] private Button _btnManager;
    [Bind] private Button _btnCommander;
    [Bind] private Button _btnKickOut;

    private Member? _member;
    private GuildMemberManagementType _memberManagementType;

    /// <param name="member">Without one the keys are hidden.</param>
    /// <param name="place">On the screen.</param>
    public void UpdateView(Member? member, Vector2 place)
    {
        _member = member;
        _root.SetActive(member != null);
        if (member == null) return;
        _txtName.Value = member.Member.Nickname ?? "";
        var (manager, commander, kickOut) = GetPowers(member);
        _btnManager.GameObject.SetActive(manager);
        _btnCommander.GameObject.SetActive(commander);
        _btnKickOut.GameObject.SetActive(kickOut);
        _btnCommander.Text = LocalText.GetString($"Guild_HumanResource_{_memberManagementType}_Commander");
        Transform.Position = place;
        KeepOffFinger(NameHeight + (KeyHeight * (1 + new[] { manager, commander, kickOut }.Count(static isShown => isShown))));
    }

    protected override void OnStarted()
    {
        _btnInfo.Clicked += () => Call(static (userId, _) => DataManager.User.OnOtherUserInfoPopup(userId, null));
        _btnManager.Clicked += () => Call(_content.OnReqManager);
        _btnCommander.Clicked += () => Call((userId, nickname) => _content.OnReqCommander(userId, nickname, _memberManagementType));
        _btnKickOut.Clicked += () => Call(_content.OnReqKickOut);
    }

    private void Call(Action<long, string> action)
    {
        if (_member != null) action(_member.Member.UserId, _member.Member.Nickname ?? "");
    }

    /// <summary>By the player's post and the member's. Also says what the key for officers would do.</summary>
    private (bool Manager, bool Commander, bool KickOut) GetPowers(Member member)
    {
        bool isManager = DataManager.Guild.GuildAndUser?.GuildUserGrade == GuildUserGrade.MANAGER;
        bool isOfficer = member.Grade == GuildUserGrade.COMMANDER;
        _memberManagementType = !isManager ? GuildMemberManagementType.Delegate : isOfficer ? GuildMemberManagementType.Dismiss : GuildMemberManagementType.Appoint;
        if (member.Grade == GuildUserGrade.MANAGER || member.Member.UserId == DataManager.User.UserId) return default;
        if (DataManager.Guild.GuildAndUser?.GuildUserGrade is not (GuildUserGrade.MANAGER or GuildUserGrade.COMMANDER)) return default;
        if (DataManager.Guild.HumanResourceData is not { } may) return default;
        bool hasRoom = member.CommanderCount < MetaTableManager.ConstantRepository.GetInt(ConstantKeys.GuildCommanderCount);
        bool commander = _memberManagementType switch
        {
            GuildMemberManagementType.Appoint => hasRoom && may.IsAppointCommander,
            GuildMemberManagementType.Dismiss => may.IsDismissCommander,
            _ => !isOfficer && may.IsDelegateCommander,
        };
        return (may.IsDelegateManager, commander, isOfficer ? may.IsRemoveCommander : may.IsRemoveCrew);
    }

    /// <summary>The member's name comes up under the finger, or all of it above where there is no room: whoever taps twice moves nobody.</summary>
    private void KeepOffFinger(float height)
    {
        var screen = GameObject.Parent!.Transform.Rect;
        var room = new Vector2((screen.Width / 2) - HalfWidth - Edge, (screen.Height - height) / 2 - Edge);
        var finger = Transform.LocalPosition;
        float below = finger.Y - ((height - NameHeight) / 2);
        Transform.LocalPosition = Vector2.Clamp(new Vector2(finger.X, below >= -room.Y ? below : finger.Y + (height / 2) + Edge), -room, room);
    }
}
