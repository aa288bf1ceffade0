using LocalServer.Guild.Members;
using LocalServer.People;
using QvApiModels.Guild.Enums;
using QvMetaTable.Defines;
using GuildJoinType = QvApiModels.Guild.Enums.GuildJoinType;

namespace LocalServer.Guild.MadeUp;

/// <summary>What made-up players do at a guild's door as time goes by: they come to join, answer invitations and, as managers, let applicants in.</summary>
internal static class Visitors
{
    public const long FirstVisitAfter = Calendar.Minute;

    private const long ThinkingTime = 3 * Calendar.Minute;

    /// <summary>Seats and places on the list of applicants that are left to real players.</summary>
    private const int KeptFree = 2;

    private const int Candidates = 120;

    /// <summary>How many times as strong or as weak as was looked for somebody may be who comes because of the language.</summary>
    private const double FarthestPower = 2;

    public static void CatchUp(Call call, Lodge guild)
    {
        if (!MadeUpGuilds.Has(guild.Id)) Come(call, guild);
        guild.Applications.RemoveAll(application => Lodges.IdOfUser(call, application.UserId) != 0);

        foreach (Lodge.Request invitation in Due(call, guild.Invitations).Where(invitation => Crowd.Has(invitation.UserId)))
        {
            guild.Invitations.Remove(invitation);
            AdmitIfPossible(call, guild, invitation);
        }

        if (!guild.MadeUpMembers().Any(member => member.Grade == GuildUserGrade.MANAGER)) return;
        foreach (Lodge.Request application in Due(call, guild.Applications))
        {
            Admission.DropApplication(call, guild, application.UserId);
            AdmitIfPossible(call, guild, application);
        }
    }

    private static List<Lodge.Request> Due(Call call, List<Lodge.Request> requests) => requests.FindAll(request => request.SentAt + ThinkingTime <= call.NowMs);

    private static void AdmitIfPossible(Call call, Lodge guild, Lodge.Request request)
    {
        if (Admission.HasRoom(call, guild) && Lodges.IdOfUser(call, request.UserId) == 0)
            Admission.Admit(call, guild, request.UserId, request.SentAt + ThinkingTime);
    }

    /// <summary>The first come within minutes, enough for a war within the hour, the last after a day or so.</summary>
    private static void Come(Call call, Lodge guild)
    {
        while (guild.NextVisitAt <= call.NowMs)
        {
            long at = guild.NextVisitAt;
            var dice = new SeededDice("visitor", guild.Id, at);
            Person? visitor = IsInviting(call, guild) ? Choose(call, guild, dice) : null;
            if (visitor != null && guild.JoinType == GuildJoinType.AUTO) Admission.Admit(call, guild, visitor.UserId, at);
            else if (visitor != null) Admission.Apply(call, guild, visitor.UserId, at);

            int crowded = guild.Members.Count + guild.Applications.Count;
            guild.NextVisitAt = (visitor == null ? call.NowMs : at) + (long)(crowded * crowded * Calendar.Minute * dice.Between(0.4, 1));
        }
    }

    private static bool IsInviting(Call call, Lodge guild)
    {
        GuildRules rules = GuildRules.Of(call);
        return guild.IsPublic && guild.JoinType != GuildJoinType.INVITE
            && guild.Members.Count < rules.MostMembers - KeptFree && guild.Applications.Count < rules.MostApplications - KeptFree;
    }

    /// <summary>
    /// Somebody without a guild, about as strong as the manager or a little stronger. Before anybody else is let in, those who speak its language may
    /// also be further from that strength.
    /// </summary>
    private static Person? Choose(Call call, Lodge guild, Dice dice)
    {
        long managerId = guild.Members.First(member => member.Grade == GuildUserGrade.MANAGER).UserId;
        int power = (int)(Math.Max(guild.RequiredPower, Strength.Of(call, managerId)) * dice.Between(0.9, 1.5));
        List<int> near = [.. dice.Shuffled(call.People.PlacesNear(power, Candidates, ContentsType.Guild)).Where(IsFree)];
        return StrongEnough(near.Where(SpeaksItsLanguage)).FirstOrDefault()
            ?? StrongEnough(call.People.PlacesNear(power, Crowd.Size, ContentsType.Guild).Where(SpeaksItsLanguage).Where(IsFree))
                .Where(person => Distance(person) < Math.Log(FarthestPower)).MinBy(Distance)
            ?? StrongEnough(near).FirstOrDefault();

        bool IsFree(int place) => Lodges.IdOfUser(call, Crowd.IdOf(place)) == 0 && !guild.Applications.Exists(application => application.UserId == Crowd.IdOf(place));
        bool SpeaksItsLanguage(int place) => Nicknames.Suits(place, MadeUpGuilds.TongueOf(guild));
        IEnumerable<Person> StrongEnough(IEnumerable<int> places) => places.Select(call.People.MadeUp).Where(person => person.Power >= guild.RequiredPower);
        double Distance(Person person) => Math.Abs(Math.Log((double)person.Power / power));
    }
}
