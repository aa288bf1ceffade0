using ContentBuilder.Steps;
using ContentBuilder.Tables;

namespace ContentBuilder.Tests;

public sealed class TableTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tables").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Parts_loops_and_curves_become_one_table_in_order_of_its_keys()
    {
        Put("Curves.csv", "Name,Between,Points,RoundTo\nexp,factor,1:10 3:1000,5\n");
        Put("level_data/b.csv", "for,Id,Exp,Sum,Kind\nn=1..3,{=n},\"{=curve(exp, n)}\",\"{=total(exp, 2, n)}\",\"{=if(n > 2, Big, Small)}\"\n");
        Put("level_data/a.csv", "# the last level\nId,Name\n4,\"so, \"\"top\"\"\"\n");
        Assert.Empty(Build());
        Assert.Equal("Id,Name,Exp,Sum,Kind\n1,,10,0,Small\n2,,100,100,Small\n3,,1000,1100,Big\n4,\"so, \"\"top\"\"\",,,\n",
            File.ReadAllText(Path.Combine(_folder, "out/Tables/level_data.csv")));
    }

    [Fact]
    public void A_table_has_rows_for_those_of_a_list_whom_it_wants()
    {
        Put("Lists/heroes.csv", "Id,Name,Stars\n7,Pip,5\n8,Gus,2\n9,Nyx,5\n");
        Put("pool_data.csv", "for,Id,Rate,Name\ng=2|5 h:heroes[Stars==g],{=g * 10 + h_i},\"{=share(101, h_i, h_count)}\",{=lower(h.Name)}\na:heroes[Stars>2] b:heroes[Stars>2][Id!=a],{=a}{=b},,{=a.Name}\n");
        Assert.Empty(Build());
        Assert.Equal("Id,Rate,Name\n21,101,gus\n51,51,pip\n52,50,nyx\n79,,Pip\n97,,Nyx\n", File.ReadAllText(Path.Combine(_folder, "out/Tables/pool_data.csv")));
    }

    /// <summary>The money would buy 1,200 diamonds on the shelf; gold costs one for 200 there, and a boost 1,800 gold in the store.</summary>
    [Fact]
    public void A_badge_says_what_a_package_holds_by_the_prices_next_door()
    {
        Put("package_shop_data.csv", "Id,MainPackageCategory,PriceType,PriceTypeId,PriceAmount,ProductListId\n"
            + "1,Currency,Cash,,1500,1\n2,Currency,Cash,,15000,2\n3,Currency,Currency,9100019,50,3\n4,Normal,Cash,,16500,4\n5,Normal,Currency,9100019,100,5\n6,Normal,Free,,,5\n");
        Put("package_product_data.csv", "Id,ProductListId,ProductId,ProductAmount\n1,1,9100004,100\n2,2,9100004,1100\n3,3,9100000,10000\n4,4,9100005,1300\n5,4,9100000,100000\n6,5,9200011,13\n");
        Put("shop_product_data.csv", "Id,GoodsId,GoodsValue,Priceid,PriceValue\n1,9200011,1,9100000,1800\n2,9200011,1,9100019,20\n");
        Assert.Empty(Build());
        string[] badges = [.. File.ReadAllLines(Path.Combine(_folder, "out/Tables/package_shop_data.csv")).Select(static line => line.Split(',')[^1])];
        Assert.Equal(["PackageEfficiency", "", "", "", "150", "110", ""], badges);
    }

    [Fact]
    public void Every_fault_is_named_with_its_line()
    {
        Put("Lists/heroes.csv", "Id,Name\n7,Pip\n");
        Put("bad_data.csv", "for,Id,A\n,1,{=curve(none, 1)}\n,2,x,y\n,3,{=1 +}\nh:heros,4\nh:heroes,5,{=h.Nmae}\n");
        var errors = Build();
        Assert.Equal(5, errors.Count);
        Assert.All(errors, error => Assert.Matches(@"bad_data\.csv\([2-6]\): ", error));
    }

    [Fact]
    public void A_cell_that_the_game_could_not_read_is_told_where_it_was_written_and_at_each_build()
    {
        Put("Lists/heroes.csv", "Id,Color,Stars\n1007,Blue,5\n1008,Bleu,5\n");
        Put("unit_data/heroes.csv", "for,Id,ColorType,BirthGrade\nh:heroes,{=h},{=h.Color},Star{=h.Stars}\n");
        Put("unit_data/more.csv", "for,Id,GetPassive1Lv,BirthGrade\nn=1..9,{=n},1O,\n,20,\"1,0\",\n,21,12.5,Stair3\n");
        string[] places = ["Lists/heroes.csv(3): unit_data, column ColorType: ", "more.csv(2): unit_data, column GetPassive1Lv: '1O'", "more.csv(3): unit_data, column GetPassive1Lv: '1,0'", "more.csv(4): unit_data, column BirthGrade: "];
        for (int build = 0; build < 2; build++)
            Assert.Equal(places, Build().Select(error => places.FirstOrDefault(place => error.Contains(place, StringComparison.Ordinal)) ?? error));
    }

    [Fact]
    public void A_column_that_the_game_does_not_read_is_refused()
    {
        Put("reward_data.csv", "for,Id,RewardType1,RewardCuont1,RewardType11\n,1,Item,5,Item\n");
        Assert.Equal(["RewardCuont1", "RewardType11"], Build().Select(error => error.Split('\'')[1]));
    }

    [Fact]
    public void A_row_needs_its_id_and_goods_a_price_though_it_be_0()
    {
        Put("shop_product_data.csv", "Id,GoodsId,GoodsValue,Priceid,PriceValue\n1,9200011,1,9100000,0\n,9200012,1,9100000,5\n3,9200013,1,9100000,\n");
        Assert.Equal(["(3): a row needs its Id", "(4): a row needs its PriceValue"], Build().Select(error => error[error.IndexOf('(', StringComparison.Ordinal)..]));
    }

    [Theory]
    [InlineData("{=2 + 3 * 4}", "14")]
    [InlineData("{=(2 + 3) * -4 / 8}", "-2.5")]
    [InlineData("u{=pad(n, 3)}_{=c}", "u007_Red")]
    [InlineData("{=pick(n, A, B, C)}", "A")]
    [InlineData("{=place(c, Blue, Red, Green)}", "2")]
    [InlineData("{=round(n * 9, 10)} of {0}", "60 of {0}")]
    public void Formulas_are_worked_out(string cell, string value) =>
        Assert.Equal(value, Formula.Fill(cell, new Dictionary<string, string> { ["n"] = "7", ["c"] = "Red" }, new CurveBook()));

    private void Put(string name, string text)
    {
        string file = Path.Combine(_folder, "content/Tables", name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    private IReadOnlyList<string> Build() =>
        new Builder(Path.Combine(_folder, "content"), Path.Combine(_folder, "out"), [new TableStep()]).Run().Errors;
}
