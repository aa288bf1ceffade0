using System.Text;
using Game.Services;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Storage;

namespace Game.Tests.Services;

public sealed class UtilityTests : IDisposable
{
    public UtilityTests() => PlayerFiles.Use(null);

    [Fact]
    public void Lists_in_texts_keep_what_can_be_read()
    {
        Assert.Equal([1, 3], GameUtils.Parse_IntList(" 1, x ,3"));
        Assert.Equal(["a", "", "b"], GameUtils.Parse_StringList("a,,b"));
        Assert.Equal((12, 0, 1.5f), (GameUtils.Parse_Int("1 2"), GameUtils.Parse_Int("x"), GameUtils.Parse_Float("1.5")));
        Assert.Equal(["ab", "ac", "bc"], GameUtils.Combinations(["a", "b", "c"], 2).Select(static pair => pair[0] + pair[1]));
        Assert.Empty(GameUtils.Combinations(["a"], 2));
        Assert.Equal("점등 ÿ?", GameUtils.Base64Decoding(GameUtils.Base64Encoding("점등 ÿ?").Replace("/", "\\/", StringComparison.Ordinal)));
        Assert.Equal("no base!", GameUtils.Base64Decoding("no base!"));
    }

    [Fact]
    public void Who_has_left_hears_nothing_more_of_a_call_that_goes_round()
    {
        var (events, heard) = (new EventManager(), "");
        events.AddEvent(EventClassType.InGame, "end", (_, _, _, _, _) =>
        {
            heard += "a";
            events.RemoveAllEvents(EventClassType.InGame);
        });
        events.AddEvent(EventClassType.InGame, "end", (_, _, _, _, _) => heard += "b");
        events.FireEvent("end");
        Assert.Equal("a", heard);
    }

    [Fact]
    public void A_queue_gives_back_the_first_whenever_it_was_pushed()
    {
        var queue = new PriorityQueue<int>(0, Comparer<int>.Default);
        queue.Pop();
        Assert.Equal((0, 0), (queue.Count, queue.Top));

        var random = new Random(3);
        var expected = new List<int>();
        for (int round = 0; round < 500; round++)
        {
            int value = random.Next(20);
            queue.Push(value);
            expected.Add(value);
            if (random.Next(3) > 0) continue;
            Assert.Equal((expected.Count, expected.Min()), (queue.Count, queue.Top));
            expected.Remove(queue.Top);
            queue.Pop();
        }

        while (expected.Count > 0)
        {
            Assert.Equal(expected.Min(), queue.Top);
            expected.Remove(queue.Top);
            queue.Pop();
        }
    }

    [Theory]
    [InlineData(2, 1, 2, 3, 4)] // the lower one of the two in the middle
    [InlineData(10, 30, 10)]
    [InlineData(5, 9, 5, 1)]
    public void The_median_is_one_of_the_values(int median, params int[] values) => Assert.Equal(median, Util.GetMedianVal(values));

    [Theory]
    [InlineData(1.2f, 2, 1)]
    [InlineData(-1.2f, -2, -1)]
    [InlineData(-3f, -3, -3)]
    public void Battles_round_away_from_zero_or_towards_it(float value, long away, long towards) =>
        Assert.Equal((away, (float)away, towards), (Util.AbsCeilToLong(value), Util.CeilEx(value), Util.AbsFloorToLong(value)));

    [Theory]
    [InlineData(10, 20, 0.51f, 16)]
    [InlineData(0, -10, 0.51f, -6)]
    [InlineData(10, 20, 7f, 20)]
    [InlineData(10, 20, -7f, 10)]
    public void A_share_of_the_way_ends_at_both_values(long from, long to, float share, long expected) => Assert.Equal(expected, Util.Lerp(from, to, share));

    [Fact]
    public void Every_new_order_is_as_likely_as_any_other()
    {
        Chance.Seed(1);
        var orders = Enumerable.Range(0, 6000).CountBy(static _ =>
        {
            int[] mixed = [1, 2, 3];
            Util.Shuffle(mixed);
            return string.Concat(mixed);
        }).ToList();
        Assert.Equal(6, orders.Count);
        Assert.All(orders, static order => Assert.InRange(order.Value, 880, 1120));
    }

    [Fact]
    public void A_member_is_found_by_its_name_and_its_exact_type()
    {
        var row = new Showing { Count = 3 };
        Assert.True(Util.GetMemberValue(row, "Count", out int count) && Util.GetMemberValue(row, "Name", out string? name) && name == "a" && count == 3);
        Assert.False(Util.GetMemberValue(row, "Count", out long _) || Util.GetMemberValue(row, "count", out int _) || Util.GetMemberValue(null, "Count", out int _));
        Assert.True(Util.SetMemberValue(row, "Count", 5) && Util.SetMemberValue(row, "Name", "b"));
        Assert.False(Util.SetMemberValue(row, "Fixed", 5));
        Assert.Equal((5, "b", 1), (row.Count, row.Name, row.Fixed));
    }

    [Fact]
    public void The_games_own_preferences_are_written_as_texts_and_a_damaged_file_costs_only_itself()
    {
        QvLocalPreference.Save();
        string file = PlayerFiles.PathOf("Preference/QvGamePreference.dat");
        Assert.False(File.Exists(file));

        QvLocalPreference.SetInt("a", 1);
        QvLocalPreference.SetList("b", new List<int> { 3, 7 });
        QvLocalPreference.Save();
        Assert.Equal("""{"a":"1","b":"[3,7]"}""", File.ReadAllText(file));
        Assert.Equal((1, 7, 0), (QvLocalPreference.GetInt("a"), QvLocalPreference.GetInt("b", 7), QvLocalPreference.GetInt("c")));
        Assert.Equal([3, 7], QvLocalPreference.GetList<int>("b"));
        QvLocalPreference.DeleteKey("a");
        QvLocalPreference.DeleteKey("b");
        QvLocalPreference.Save();
        Assert.False(File.Exists(file));

        string elsewhere = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(elsewhere, "Preference"));
        File.WriteAllText(Path.Combine(elsewhere, "Preference/QvGamePreference.dat"), "[1]");
        PlayerFiles.Use(elsewhere);
        Assert.Equal("", QvLocalPreference.GetString("a"));
        QvLocalPreference.SetString("a", "new");
        QvLocalPreference.Save();
        Assert.Equal(3, Directory.GetFiles(Path.Combine(elsewhere, "Preference")).Length);
        QvLocalPreference.DeleteAll();
        QvLocalPreference.Save();
        Assert.Single(Directory.GetFiles(Path.Combine(elsewhere, "Preference")));
        Directory.Delete(elsewhere, recursive: true);
    }

    [Fact]
    public void A_packed_folder_unpacks_to_the_same_files_and_a_damaged_archive_is_refused()
    {
        string folder = PlayerFiles.PathOf("folder"), archive = PlayerFiles.PathOf("archive.zip");
        Directory.CreateDirectory(Path.Combine(folder, "deeper"));
        foreach (var (name, text) in new[] { ("a.b.csv", new string('a', 5000)), ("empty.csv", ""), ("x.META", "no") }) File.WriteAllText(Path.Combine(folder, name), text);
        Compressor.CompressFileZip(folder, archive, [".meta"]);

        var files = new Dictionary<string, int>();
        byte[] data = File.ReadAllBytes(archive);
        Compressor.UncompressedZip(data, (name, content) => files.Add(name, content.Length));
        Assert.Equal(new Dictionary<string, int> { ["a.b"] = 5000, ["empty"] = 0 }, files);

        data[data.AsSpan().IndexOf(Encoding.ASCII.GetBytes("aaaa"))] = (byte)'b';
        Assert.Throws<InvalidDataException>(() => Compressor.UncompressedZip(data, null));
    }

    public void Dispose() => PlayerFiles.Use(null);

    private sealed class Showing
    {
        public string Name = "a";

        public int Count { get; set; }

        public int Fixed => 1;
    }
}
