using System.Numerics;
using Game.Battle.Effects;

namespace Battle.Tests.Fights;

public sealed class NumberPlacesTests
{
    [Fact]
    public void Numbers_of_one_moment_lie_apart_on_a_boss_and_on_neighbours_and_begin_in_the_middle_again()
    {
        var places = new NumberPlaces();
        Vector2 boss = new(0, 400), beside = new(110, 250), atTheEdge = new(-300, 250);
        Vector2 first = places.Take(boss, NumberPlaces.AroundLarge, now: 0);

        List<Vector2> taken = [first];
        for (int i = 0; i < 9; i++) taken.Add(places.Take(boss, NumberPlaces.AroundLarge, now: 0.1));
        for (int i = 0; i < 2; i++) taken.AddRange([places.Take(beside, NumberPlaces.AroundSmall, now: 0.2), places.Take(atTheEdge, NumberPlaces.AroundSmall, now: 0.2)]);

        for (int i = 0; i < taken.Count; i++)
            Assert.DoesNotContain(taken.Skip(i + 1), other => Vector2.Abs(other - taken[i]) is var apart && apart.X < NumberPlaces.Room.X && apart.Y < NumberPlaces.Room.Y);
        Assert.All(taken, place => Assert.InRange(place.X, -310, 310));
        Assert.Equal(first, places.Take(boss, NumberPlaces.AroundLarge, now: 5));
    }

    /// <summary>Else two blows of 1172 would be read as one of 11721172.</summary>
    [Fact]
    public void Large_numbers_keep_more_of_a_distance()
    {
        var places = new NumberPlaces();
        List<Vector2> taken = [];
        for (int i = 0; i < 7; i++) taken.Add(places.Take(new(0, 400), NumberPlaces.AroundLarge, now: 0, stretch: 1.4f));
        for (int i = 0; i < taken.Count; i++)
            Assert.DoesNotContain(taken.Skip(i + 1), other => Vector2.Abs(other - taken[i]) is var apart && apart.X < 185 && apart.Y < NumberPlaces.Room.Y);
    }

    /// <summary>A hero gets up and is healed at once, as its neighbours are.</summary>
    [Fact]
    public void A_card_keeps_its_numbers_to_itself()
    {
        var places = new NumberPlaces();
        Vector2 card = new(142, -640);
        for (int i = 0; i < 3; i++) Assert.Equal(card.X, places.Take(card, NumberPlaces.OnCard, now: 0.1 * i).X);
    }
}
