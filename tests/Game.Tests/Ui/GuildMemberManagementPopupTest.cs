using Game.Data;
using Game.Features.Guilds;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Input;
using QvEngine.Widgets;
using Showings.Interface;

namespace Game.Tests.Ui;

public sealed class GuildMemberManagementPopupTest : InterfaceTest
{
    [Fact]
    public void Whoever_manages_several_members_goes_on_where_they_were_in_the_list()
    {
        PopupExamples.All[PopupId.GuildMemberManagement](Popups);
        Step(10);
        var popup = (GuildMemberManagementPopup)Popups.GetTopPopup()!;
        var list = popup.GameObject.GetInChildren<ListView>()!;
        var members = Game.DataManager.Guild.GuildUsers!.Members!;
        members.AddRange([.. members, .. members]);
        ContentBase.OfScene<GuildMemberManagementContent>().SetData(GuildDataManager.GuildManagementType.MemberManagement);
        popup.UpdateView();
        list.StartWith(list.Count - 1);
        Step(1);
        float place = list.Offset.Y;
        Assert.NotEqual(0, place);
        popup.UpdateView();
        Step(1);
        Assert.Equal(place, list.Offset.Y);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Whoever_lets_people_in_still_sees_the_next_one()
    {
        PopupExamples.All[PopupId.GuildRequestJoining](Popups);
        Step(30);
        Game.ToastManager.ShowSystemMsg("BraveFox is now a member.", isAboveWindow: true);
        Step(30);
        float message = HeightOf("BraveFox is now a member."), title = HeightOf("Applications"), next = HeightOf("NightOwl");
        Assert.True((message - title) * (title - next) > 0, $"{message} {title} {next}");

        // Other messages stand where they always do.
        Game.ToastManager.ShowSystemMsg("Hello!");
        Step(30);
        Assert.NotEqual(message, HeightOf("Hello!"));
    }

    private static float HeightOf(string text)
    {
        var found = ScreenSearch.Find(text, out string problem);
        Assert.True(found != null, problem);
        return found!.Transform.ToWorld(found.Transform.Rect.Center).Y;
    }
}
