using System.Text;
using LocalServer.Inventory;
using LocalServer.Tests.Store;
using QvApiModels.Auth;
using QvApiModels.Endpoints;
using QvApiModels.Inventory.Private;
using QvApiModels.Member;

namespace LocalServer.Tests.Storage;

/// <summary>A players' file that something outside the game has spoilt.</summary>
public sealed class DamagedFileTests
{
    private const int SmallDiamonds = 1045;

    [Theory]
    [InlineData("half of it")]
    [InlineData("zeros at its beginning")]
    [InlineData("zeros in its middle")]
    [InlineData("zeros in a document")]
    [InlineData("a letter in its index")]
    [InlineData("nothing in it")]
    [InlineData("gone")]
    public async Task The_copy_from_the_last_closing_takes_its_place(string damage)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        GiveGold(player, 100);
        long gold = GoldOf(player);
        await server.Restart(() => Damage(server.DatabaseFile, damage));

        Assert.Equal(SaveRescue.Restored, server.Server.Rescue);
        Assert.Equal(damage != "gone", File.Exists(server.DatabaseFile + ".damaged-1"));
        Assert.Single(server.Faults);
        server.Faults.Clear();
        Assert.Equal(player.Id, (await server.Login("token of player 1")).Id);
        Assert.Equal(gold, GoldOf(player));

        await server.Restart();
        Assert.Equal(SaveRescue.None, server.Server.Rescue);
    }

    [Fact]
    public async Task Spoilt_copies_are_passed_over_and_without_any_the_world_begins_anew()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long gold = GoldOf(player);
        for (int day = 0; day < 5; day++)
        {
            GiveGold(player, 1);
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        string[] copies = [.. Enumerable.Range(0, 4).Select(number => $"{server.DatabaseFile}.copy-{number}")];
        await server.Restart(() =>
        {
            Damage(copies[0], "half of it");
            Damage(copies[1], "half of it");
            Damage(server.DatabaseFile, "half of it");
        });
        Assert.Equal(gold + 3, GoldOf(player));

        await server.Restart(() => Array.ForEach([server.DatabaseFile, .. copies], file => Damage(file, "half of it")));
        Assert.Equal(SaveRescue.BegunAnew, server.Server.Rescue);
        server.Faults.Clear();
        await server.NewPlayer();
    }

    /// <summary>As in a folder that is shared with another computer, on which somebody plays meanwhile.</summary>
    [Fact]
    public async Task A_file_that_took_the_place_of_the_open_one_stays_as_it_came()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long gold = GoldOf(player);
        string other = server.DatabaseFile + ".other";
        await server.Restart(() => File.Copy(server.DatabaseFile, other));
        GiveGold(player, 100);
        File.Move(other, server.DatabaseFile, overwrite: true);
        await server.Restart();

        Assert.Equal((SaveRescue.None, gold), (server.Server.Rescue, GoldOf(player)));
    }

    /// <summary>The store has closed the payment, so nothing would report it again.</summary>
    [Fact]
    public async Task What_was_paid_for_outlasts_a_crash_that_damages_the_file()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.BuyForMoney(SmallDiamonds);
        long diamonds = player.Look(inside => inside.Bag.Currency(Currencies.BoughtDiamonds));
        await Crash(server);

        server.Faults.Clear();
        Assert.Equal((true, diamonds), (diamonds > 0, player.Look(inside => inside.Bag.Currency(Currencies.BoughtDiamonds))));
    }

    /// <summary>The device forgets the guest's own way in, so nothing else leads to them.</summary>
    [Fact]
    public async Task A_guest_who_was_kept_for_an_account_outlasts_a_crash_that_damages_the_file()
    {
        await using TestServer server = await TestServer.Start();
        await server.Login("account");
        TestPlayer guest = await server.Login("guest");
        var account = new ConflictVeskMember { VeskMemberId = MemberKey.NumberOf(MemberKey.Of("account")) };
        Assert.True(await guest.Send(MemberApi.SwapVeskMappingUser, new VeskMappingUserSwapRequest { VeskAccessToken = "guest", ConflictVeskMember = account }));
        await Crash(server);

        server.Faults.Clear();
        Assert.Equal(guest.Id, (await server.Login("account")).Id);
    }

    /// <summary>It leaves a damaged file, and no copy from the closing.</summary>
    private static Task Crash(TestServer server)
    {
        string copy = $"{server.DatabaseFile}.copy-0", asItWas = $"{copy}-kept";
        File.Copy(copy, asItWas);
        return server.Restart(() =>
        {
            File.Move(asItWas, copy, overwrite: true);
            Damage(server.DatabaseFile, "zeros in its middle");
        });
    }

    private static void GiveGold(TestPlayer player, int amount) =>
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.Gold, amount)));

    private static long GoldOf(TestPlayer player) => player.Look(inside => inside.Bag.Currency(Currencies.Gold));

    private static void Damage(string file, string how)
    {
        byte[] bytes = File.ReadAllBytes(file);
        switch (how)
        {
            case "half of it": File.WriteAllBytes(file, bytes[..(bytes.Length / 2)]); break;
            case "zeros at its beginning": Erase(0, 200); break;
            case "zeros in its middle": Erase(bytes.Length / 4, bytes.Length / 2); break;
            case "zeros in a document": Erase(bytes.AsSpan().LastIndexOf(Encoding.UTF8.GetBytes("\"UnitMetaId\"")), 5); break;
            case "a letter in its index": Misspell("BagState"); break;
            case "nothing in it": File.WriteAllBytes(file, []); break;
            case "gone": File.Delete(file); break;
            default: throw new ArgumentOutOfRangeException(nameof(how));
        }

        // In its table a document follows its name and key, in the index it does not.
        void Misspell(string kind)
        {
            byte[] name = Encoding.UTF8.GetBytes(kind);
            for (int i = bytes.AsSpan().IndexOf(name); i < bytes.Length - name.Length; i++)
            {
                int end = i + name.Length;
                if (!bytes.AsSpan(i, name.Length).SequenceEqual(name)) continue;
                while (char.IsAsciiDigit((char)bytes[end])) end++;
                if (bytes[end] != '{') bytes[i]++;
            }

            File.WriteAllBytes(file, bytes);
        }

        void Erase(int start, int length)
        {
            Array.Clear(bytes, start, length);
            File.WriteAllBytes(file, bytes);
        }
    }
}
